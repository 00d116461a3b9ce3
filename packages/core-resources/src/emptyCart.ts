import type { ImageSourcePropType } from 'react-native';

/** What an empty cart shows: the main brand's picture, and the second brand's animation. */
export const emptyCartPicture = require('../png/cart-empty.png') as ImageSourcePropType;
export const emptyCartAnimation = require('../lottie/cart-empty.json') as object;
