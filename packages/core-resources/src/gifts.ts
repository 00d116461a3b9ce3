import type { ImageSourcePropType } from 'react-native';

/** Behind the gift vouchers: the main brand's picture, and the second brand's. */
export const voucherPictures = {
  trovana: require('../png/voucher.png') as ImageSourcePropType,
  lumisse: require('../png/lumisse_voucher.png') as ImageSourcePropType,
};
/** Shows how to scratch. */
export const scratchPointerAnimation = require('../lottie/scratch-pointer.json') as object;
