import { QueryClient } from 'core-api';
import { useExpoUpdates } from 'core-hooks';
import { ThemeProviders } from 'core-theme';
import { ActionSheetProvider, AfterFirstScreen, PersonalPickupsManager, Portal } from 'core-ui';
import { i18n } from 'locales';
import type { ReactNode } from 'react';
import { I18nextProvider } from 'react-i18next';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Alerts } from 'screens/Alerts/Alerts';
import { AppLoader } from 'screens/AppLoader/AppLoader';

import { AppState } from './AppState';
import { DatadogProvider } from './DatadogProvider';
import { NavigationProvider, type RootProps } from './NavigationProvider';

export interface AppProps {
  app: 'trovana' | 'lumisse';
  fontLoader: () => Promise<void>;
}

export function Providers({ app, fontLoader, children }: AppProps & { children: (props: RootProps) => ReactNode }) {
  useExpoUpdates();
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <I18nextProvider i18n={i18n}>
        <ThemeProviders app={app}>
          <KeyboardProvider>
            <QueryClient>
              <DatadogProvider>
                <SafeAreaProvider>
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
