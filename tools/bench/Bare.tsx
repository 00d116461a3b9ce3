import '@gorhom/bottom-sheet';
import 'react-hook-form';
import 'react-native-svg';
import { type BottomTabNavigationProp, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, type NavigationProp } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { FlashList } from '@shopify/flash-list';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { useState } from 'react';
import { FlatList, Image, Pressable, Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import Animated from 'react-native-reanimated';
import { SafeAreaProvider } from 'react-native-safe-area-context';

type Screens = { Home: undefined; Cards: undefined; Product: undefined };
type Tabs = { First: undefined; Second: undefined };
const Stack = createNativeStackNavigator<Screens>();
const Tabs = createBottomTabNavigator<Tabs>();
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

const Card = ({ index }: { index: number }) => (
  <Pressable style={{ padding: 8 }} testID={`bare-card-${index}`}>
    <Image source={{ uri: `/img/product/101016/pair.svg?w=500&${index}` }} style={{ width: '100%', aspectRatio: 1 }} />
    <Text style={{ height: 40 }}>Product {index}</Text>
    <Text>€100</Text>
  </Pressable>
);

const CARDS = Array.from({ length: 96 }, (_, index) => index);
const Cards = () => <FlashList data={CARDS} numColumns={2} renderItem={({ item }) => <Card index={item} />} />;

const Product = () => (
  <View testID="bare-detail">
    <Card index={0} />
  </View>
);

/** What can be pressed: a screen of cards, a product, the other tab, one more. */
function Presses({ navigation }: { navigation: BottomTabNavigationProp<Tabs> }) {
  const [count, setCount] = useState(0);
  const stack = navigation.getParent<NavigationProp<Screens>>();
  const presses = {
    cards: () => stack?.navigate('Cards'),
    product: () => stack?.navigate('Product'),
    tab: () => navigation.navigate('Second'),
    more: () => setCount(count + 1),
  };
  return (
    <View testID="bare">
      {Object.entries(presses).map(([name, press]) => (
        <Pressable key={name} testID={`bare-${name}`} onPress={press} style={{ height: 60 }}>
          <Text>{name}</Text>
        </Pressable>
      ))}
      <Text testID={`bare-count-${count}`}>{count}</Text>
    </View>
  );
}

const PAGES: Record<string, typeof Presses> = { '/list': List, '/cards': Cards, '/presses': Presses };

const Home = () => (
  <Tabs.Navigator screenOptions={{ headerShown: false }}>
    <Tabs.Screen name="First" component={PAGES[location.pathname] ?? Screen} />
    <Tabs.Screen name="Second" component={Cards} />
  </Tabs.Navigator>
);

/**
 * The app's own packages with next to nothing drawn by them: one text, or what the address asks for. Nothing built with
 * them is faster.
 */
export default function Bare() {
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <KeyboardProvider>
        <QueryClientProvider client={queryClient}>
          <SafeAreaProvider>
            <NavigationContainer>
              <Stack.Navigator screenOptions={{ headerShown: false }}>
                <Stack.Screen name="Home" component={Home} />
                <Stack.Screen name="Cards" component={Cards} />
                <Stack.Screen name="Product" component={Product} />
              </Stack.Navigator>
            </NavigationContainer>
          </SafeAreaProvider>
        </QueryClientProvider>
      </KeyboardProvider>
    </GestureHandlerRootView>
  );
}
