/** The font files by the family name that text styles use. */
export const fonts = {
  OrvekCondensed: require('../../../assets/fonts/orvek/OrvekCondensed.ttf'),
  OrvekMedium: require('../../../assets/fonts/orvek/OrvekMedium.ttf'),
  NeueBlack: require('../../../assets/fonts/neue/NeueBlack.ttf'),
  NeueBold: require('../../../assets/fonts/neue/NeueBold.ttf'),
  NeueExtraBlack: require('../../../assets/fonts/neue/NeueExtraBlack.ttf'),
  NeueHeavy: require('../../../assets/fonts/neue/NeueHeavy.ttf'),
  NeueLight: require('../../../assets/fonts/neue/NeueLight.ttf'),
  NeueMedium: require('../../../assets/fonts/neue/NeueMedium.ttf'),
  NeueRegular: require('../../../assets/fonts/neue/NeueRegular.ttf'),
  NeueThin: require('../../../assets/fonts/neue/NeueThin.ttf'),
  NeueUltraLight: require('../../../assets/fonts/neue/NeueUltraLight.ttf'),
};

export type FontFace = keyof typeof fonts;
