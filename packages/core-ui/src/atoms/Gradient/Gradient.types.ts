import type { LinearGradientProps } from 'expo-linear-gradient';

export interface GradientProps extends Pick<LinearGradientProps, 'colors' | 'locations'> {
  /** From left to right instead of from top to bottom. */
  across?: boolean;
}
