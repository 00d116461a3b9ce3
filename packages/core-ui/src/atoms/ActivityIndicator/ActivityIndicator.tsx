import { useTheme } from 'core-theme';
import { type ActivityIndicatorProps, Platform, ActivityIndicator as PlatformIndicator } from 'react-native';

/** Phones have a word of their own for it. In browsers it would be a nameless bar. */
const silence = Platform.OS === 'web' && { 'aria-hidden': true };

export const ActivityIndicator = (props: ActivityIndicatorProps) => (
  <PlatformIndicator size="small" color={useTheme().colors.primary.base} {...silence} {...props} />
);
