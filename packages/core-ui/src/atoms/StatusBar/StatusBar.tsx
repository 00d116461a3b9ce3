import { useIsInFront } from 'core-hooks';
import { useAppLoaderStore } from 'core-stores';
import { useTheme } from 'core-theme';
import { NavigationBar } from 'expo-navigation-bar';
import { StatusBar as PlatformBar } from 'expo-status-bar';
import type { ComponentType } from 'react';

interface SystemBarProps {
  style?: 'auto' | 'inverted' | 'light' | 'dark';
  hidden?: boolean;
  animated?: boolean;
}

interface Props extends SystemBarProps {
  /** The screen is dark, so the content of both bars has to be light. */
  isDark?: boolean;
  /** The screen is dark at its top alone: Android's buttons below stay dark. */
  isDarkAtTop?: boolean;
  /** Sets the bar before the start-up cover has gone. */
  forceLoad?: boolean;
}

// In a browser it is a component without properties.
const SystemBar: ComponentType<SystemBarProps> = PlatformBar;

/** Sets the bar at the top and Android's one at the bottom, as the screen lies under both. */
export function StatusBar({ isDark = false, isDarkAtTop = isDark, forceLoad = false, ...props }: Props) {
  const { statusBarColor } = useTheme();
  const isLoaded = useAppLoaderStore.use.isLoaded();
  // The system follows the last of all drawn bars. A screen beneath another one has no say.
  const isInFront = useIsInFront();
  if (!isInFront || (!isLoaded && !forceLoad)) return null;
  const styleOn = (isOnDark: boolean) => props.style ?? (isLoaded && isOnDark ? 'light' : statusBarColor);
  return (
    <>
      <SystemBar {...props} style={styleOn(isDarkAtTop)} />
      <NavigationBar style={styleOn(isDark)} hidden={props.hidden} />
    </>
  );
}
