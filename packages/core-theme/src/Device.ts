import { Dimensions, PixelRatio, Platform } from 'react-native';

const isApple = Platform.OS === 'ios';

const getWindow = () => Dimensions.get('window');

/** Facts about the device, in points. The browser build behaves like the Android one. */
export const Device = {
  isApple,
  isAndroid: !isApple,
  platformOs: isApple ? ('ios' as const) : ('android' as const),
  pixelRatio: PixelRatio.get(),
  /** The size at this moment. Whatever has to follow a resized window asks `useWindowDimensions` instead. */
  get window() {
    return getWindow();
  },
  widthPercentage: (percent: number) => (getWindow().width * percent) / 100,
  heightPercentage: (percent: number) => (getWindow().height * percent) / 100,
  /** Without the status bar above it. */
  topNavigationHeight: 52,
  /** Heights of the bars at the bottom of a screen, without what the phone reserves below them. A sum and a button are medium. */
  footer: { small: 72, medium: 105, large: 128, xLarge: 176 },
  bottomTab: { height: 60, heightWithBottom: 84 },
  selectOnlyIOS: <Value>(value: Value) => (isApple ? value : undefined),
  selectOnlyAndroid: <Value>(value: Value) => (isApple ? undefined : value),
};

/** Scales a font size that was drawn for a phone 375 points wide to this one's width. */
export const toScaleFont = (size: number) => Math.round((size * getWindow().width) / 375);
