import { useAppLoaderStore } from 'core-stores';
import { useTheme } from 'core-theme';
import { StatusBar as PlatformBar } from 'expo-status-bar';
import type { ComponentType } from 'react';

interface SystemBarProps {
  style?: 'auto' | 'inverted' | 'light' | 'dark';
  hidden?: boolean;
  animated?: boolean;
}

interface Props extends SystemBarProps {
  /** The screen is dark at its top, so the bar's content has to be light. */
  isDark?: boolean;
  /** Sets the bar before the start-up cover has gone. */
  forceLoad?: boolean;
}

// In a browser it is a component without properties.
const SystemBar: ComponentType<SystemBarProps> = PlatformBar;

export function StatusBar({ isDark, forceLoad = false, ...props }: Props) {
  const { statusBarColor } = useTheme();
  const isLoaded = useAppLoaderStore.use.isLoaded();
  if (!isLoaded && !forceLoad) return null;
  return <SystemBar style={isLoaded && isDark ? 'light' : statusBarColor} {...props} />;
}
