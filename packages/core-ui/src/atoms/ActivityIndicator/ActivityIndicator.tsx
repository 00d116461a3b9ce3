import { useTheme } from 'core-theme';
import { type ActivityIndicatorProps, ActivityIndicator as PlatformIndicator } from 'react-native';

export const ActivityIndicator = (props: ActivityIndicatorProps) => (
  <PlatformIndicator size="small" color={useTheme().colors.primary.base} {...props} />
);
