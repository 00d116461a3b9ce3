/** The font files by the family name that text styles use. */
export const fonts = {
  OrvekCondensed: require('../../../assets/fonts/Orvek-Condensed.ttf'),
  OrvekMedium: require('../../../assets/fonts/orvek/Medium.ttf'),
  NeueBlack: require('../../../assets/fonts/neue/Black.ttf'),
  NeueBold: require('../../../assets/fonts/neue/Bold.ttf'),
  NeueExtraBlack: require('../../../assets/fonts/neue/ExtraBlack.ttf'),
  NeueHeavy: require('../../../assets/fonts/neue/Heavy.ttf'),
  NeueLight: require('../../../assets/fonts/neue/Light.ttf'),
  NeueMedium: require('../../../assets/fonts/neue/Medium.ttf'),
  NeueRegular: require('../../../assets/fonts/neue/Regular.ttf'),
  NeueThin: require('../../../assets/fonts/neue/Thin.ttf'),
  NeueUltraLight: require('../../../assets/fonts/neue/UltraLight.ttf'),
};

export type FontFace = keyof typeof fonts;
