import type { PressableAndroidRippleConfig } from 'react-native';

import type { PressableProps } from '../../styling/pressable';

export interface PressableRippleProps extends PressableProps {
  /** `foreground` draws the ripple over the content. */
  rippleConfig?: PressableAndroidRippleConfig;
}
