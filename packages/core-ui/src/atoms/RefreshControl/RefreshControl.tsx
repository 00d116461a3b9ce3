import { useTheme } from 'core-theme';
import { RefreshControl as PlatformControl, type RefreshControlProps } from 'react-native';

export function RefreshControl(props: RefreshControlProps) {
  const { base } = useTheme().colors.primary;
  return <PlatformControl tintColor={base} colors={[base]} {...props} />;
}
