import type { StyleProp, ViewStyle } from 'react-native';

export interface LottieBoxProps {
  /** The drawing's JSON record, as `require` gives it. */
  source: object;
  width?: ViewStyle['width'];
  height?: ViewStyle['height'];
  resizeMode?: 'cover' | 'contain' | 'center';
  autoPlay?: boolean;
  loop?: boolean;
  speed?: number;
  /** It has played to its end. Never called for one that loops. */
  onAnimationFinish?: () => void;
  /** It cannot be shown: whoever waits for its end has to go on without it. */
  onAnimationFailure?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
