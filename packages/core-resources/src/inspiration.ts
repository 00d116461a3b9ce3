import type { ImageSourcePropType } from 'react-native';

/** Square pictures of people in outfits, by whom the shopper shops for. */
export const inspirationPictures: Record<'MEN' | 'WOMEN' | 'UNISEX', ImageSourcePropType> = {
  MEN: require('../jpg/inspiration-men.jpg'),
  WOMEN: require('../jpg/inspiration-women.jpg'),
  UNISEX: require('../jpg/inspiration-unisex.jpg'),
};
