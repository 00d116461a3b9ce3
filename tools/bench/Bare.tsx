import '@gorhom/bottom-sheet';
import '@shopify/flash-list';
import 'react-hook-form';
import 'react-native-svg';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { FlatList, Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import Animated from 'react-native-reanimated';
import { SafeAreaProvider } from 'react-native-safe-area-context';

const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const queryClient = new QueryClient();

const Screen = () => (
  <Animated.View>
    <Text testID="bare">Bare</Text>
  </Animated.View>
);

const ROWS = Array.from({ length: 60 }, (_, index) => index);

const List = () => (
  <FlatList
    testID="bare"
    data={ROWS}
    keyExtractor={String}
    renderItem={({ item }) => <Text style={{ height: 100 }}>{item}</Text>}
  />
);

const Home = () => (
  <Tabs.Navigator screenOptions={{ headerShown: false }}>
    <Tabs.Screen name="Tab" component={location.pathname === '/list' ? List : Screen} />
  </Tabs.Navigator>
);

/** One text, or at "/list" one list of texts, under the app's own packages: nothing built with them is faster. */
export default function Bare() {
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <KeyboardProvider>
        <QueryClientProvider client={queryClient}>
          <SafeAreaProvider>
            <NavigationContainer>
              <Stack.Navigator screenOptions={{ headerShown: false }}>
                <Stack.Screen name="Home" component={Home} />
              </Stack.Navigator>
            </NavigationContainer>
          </SafeAreaProvider>
        </QueryClientProvider>
      </KeyboardProvider>
    </GestureHandlerRootView>
  );
}
