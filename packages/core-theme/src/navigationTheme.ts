import { DefaultTheme, type Theme } from '@react-navigation/native';

import type { AppTheme } from './themes/types';
import { typography } from './typography';

const { regular, medium, bold, heavy } = typography.fontWeights.neue;
const face = (fontFamily: string) => ({ fontFamily, fontWeight: 'normal' as const });

/** The theme in the shape that React Navigation draws its own headers, cards and backgrounds with. */
export const createNavigationTheme = ({ colors, dark }: AppTheme): Theme => ({
  ...DefaultTheme,
  dark,
  colors: {
    primary: colors.primary.base,
    background: colors.background,
    card: colors.surface.light,
    text: colors.textPrimary,
    border: colors.divider.light,
    notification: colors.status.error,
  },
  fonts: { regular: face(regular), medium: face(medium), bold: face(bold), heavy: face(heavy) },
});
