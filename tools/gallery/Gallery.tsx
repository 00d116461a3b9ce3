import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { NavigationContainer } from '@react-navigation/native';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { Config } from 'core-config';
import { useAppLoaderStore } from 'core-stores';
import { createNavigationTheme, fonts, ThemeProviders, useTheme } from 'core-theme';
import { ActionSheetProvider, Box, Portal, ScrollView, Text } from 'core-ui';
import { useFonts } from 'expo-font';
import { i18n } from 'locales';
import type { ComponentType } from 'react';
import { I18nextProvider } from 'react-i18next';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

interface Context {
  keys(): string[];
  (file: string): { default: ComponentType };
}

const files = (require as unknown as { context(folder: string, deep: boolean, names: RegExp): Context }).context(
  '../../packages/core-ui/src',
  true,
  /\.gallery\.tsx$/,
);
const exhibits = files.keys().map((file) => ({ name: file.replace(/.*\/|\.gallery\.tsx/g, ''), file }));
const search = new URLSearchParams(window.location.search);
const wanted = search.get('name')?.split(',');
i18n.changeLanguage(search.get('language') ?? 'en');

useAppLoaderStore.setState({ isFirstScreenDrawn: true, isLoaded: true });
const queries = new QueryClient({ defaultOptions: { queries: { retry: false } } });

function Exhibits() {
  const theme = useTheme();
  return (
    <NavigationContainer theme={createNavigationTheme(theme)}>
      <BottomSheetModalProvider>
        <ScrollView style={{ backgroundColor: theme.colors.background }}>
          {exhibits
            .filter(({ name }) => wanted?.includes(name) ?? true)
            .map(({ name, file }) => {
              const Exhibit = files(file).default;
              return (
                <Box key={name} p="s16" gap="s12">
                  {!wanted && (
                    <Text fontSize="3xs" color="textSecondary">
                      {name}
                    </Text>
                  )}
                  <Exhibit />
                </Box>
              );
            })}
        </ScrollView>
      </BottomSheetModalProvider>
    </NavigationContainer>
  );
}

export default function Gallery() {
  const [areFontsLoaded] = useFonts(fonts);
  if (!areFontsLoaded) return null;
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <I18nextProvider i18n={i18n}>
        <QueryClientProvider client={queries}>
          <SafeAreaProvider>
            <ThemeProviders app={Config.APP}>
              <ActionSheetProvider>
                <Portal>
                  <Exhibits />
                </Portal>
              </ActionSheetProvider>
            </ThemeProviders>
          </SafeAreaProvider>
        </QueryClientProvider>
      </I18nextProvider>
    </GestureHandlerRootView>
  );
}
