import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render } from '@testing-library/react-native';
import { QueryClient } from 'core-api';
import { navigationRefGlobal } from 'core-hooks';
import type { ComponentType } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import 'locales';

const Stack = createNativeStackNavigator();
const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };
const Nothing = () => null;

/**
 * For test files: draws a screen, with its parameters, in the frame that the app gives it. Of the screens that it leads
 * to, `others` lists the names.
 */
export const renderScreen = (Screen: ComponentType, params?: object, others: string[] = []) =>
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <QueryClient>
        <NavigationContainer ref={navigationRefGlobal}>
          <BottomSheetModalProvider>
            <Stack.Navigator>
              <Stack.Screen name="Tested" component={Screen} initialParams={params} />
              {others.map((name) => (
                <Stack.Screen key={name} name={name} component={Nothing} />
              ))}
            </Stack.Navigator>
          </BottomSheetModalProvider>
        </NavigationContainer>
      </QueryClient>
    </SafeAreaProvider>,
  );
