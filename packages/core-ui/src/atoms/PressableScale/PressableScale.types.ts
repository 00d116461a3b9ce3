import type { PressableRippleProps } from '../PressableRipple';

export interface PressableScaleProps extends PressableRippleProps {
  /** The size while pressed, as a share of the full one. Only Apple's phones shrink what is pressed. */
  scaleTo?: number;
}
