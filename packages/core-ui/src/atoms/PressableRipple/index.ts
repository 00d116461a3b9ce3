export * from './PressableRipple';
export type { PressableRippleProps } from './PressableRipple.types';
