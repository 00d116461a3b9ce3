/*
 * Nests the providers that the app stands on, with its screens at the centre. The order matters,
 * as a component reaches only the contexts above it: DatadogProvider reads a query and needs
 * QueryClient, and NavigationProvider reads the theme and needs ThemeProviders. The children
 * function is passed down uncalled, and NavigationProvider calls it with the RootProps.
 */
import { QueryClient } from 'core-api';
import { useExpoUpdates } from 'core-hooks';
import { ThemeProviders } from 'core-theme';
import { ActionSheetProvider, AfterFirstScreen, PersonalPickupsManager, Portal } from 'core-ui';
import { i18n } from 'locales';
import type { ReactNode } from 'react';
import { I18nextProvider } from 'react-i18next';
import { Dimensions } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Alerts } from 'screens/Alerts/Alerts';
import { AppLoader } from 'screens/AppLoader/AppLoader';

import { AppState } from './AppState';
import { DatadogProvider } from './DatadogProvider';
import { NavigationProvider, type RootProps } from './NavigationProvider';

/** A browser tells of its safe area after the first drawing only, which would draw nothing until then. */
const firstMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { bottom: 0, left: 0, right: 0, top: 0 },
};

/**
 * The app's name goes to ThemeProviders and the font loader to AppLoader.
 */
export interface AppProps {
  app: 'trovana' | 'lumisse';
  fontLoader: () => Promise<void>;
}

export function Providers({ app, fontLoader, children }: AppProps & { children: (props: RootProps) => ReactNode }) {
  useExpoUpdates();
  // Without flex the root view would have no height of its own to fill the screen, and gestures
  // work only inside it. Alerts, AppState and PersonalPickupsManager are siblings of
  // NavigationProvider, so they cannot use the context of its container.
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <I18nextProvider i18n={i18n}>
        <ThemeProviders app={app}>
          <KeyboardProvider>
            <QueryClient>
              <DatadogProvider>
                <SafeAreaProvider initialMetrics={firstMetrics}>
                  <AppLoader fontLoader={fontLoader}>
                    <ActionSheetProvider>
                      <Portal>
                        <NavigationProvider>{children}</NavigationProvider>
                        <AfterFirstScreen>
                          <Alerts />
                          <AppState />
                          <PersonalPickupsManager />
                        </AfterFirstScreen>
                      </Portal>
                    </ActionSheetProvider>
                  </AppLoader>
                </SafeAreaProvider>
              </DatadogProvider>
            </QueryClient>
          </KeyboardProvider>
        </ThemeProviders>
      </I18nextProvider>
    </GestureHandlerRootView>
  );
}
