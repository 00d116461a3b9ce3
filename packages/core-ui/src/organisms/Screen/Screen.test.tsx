/*
 * Renders a modal `Screen` in a real native stack and looks at the top padding of what comes out.
 * Over another route it has to be 0, and as the only route the 59 of the top inset.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { Screen } from './Screen';

const CLOCK = 59;
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: CLOCK, left: 0, right: 0, bottom: 34 },
};
const Stack = createNativeStackNavigator();
const Beneath = () => null;
const Modal = () => <Screen title="Size guide" modal />;

it.each([
  ['is a sheet below the clock over another screen', ['Beneath', 'Modal'], 0],
  ['leaves room for the clock as the first screen', ['Modal'], CLOCK],
])('on an iPhone a modal screen %s', (_, routes, room) => {
  // The initial state puts the modal on top at once, so no navigation has to happen first.
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <NavigationContainer initialState={{ routes: routes.map((name) => ({ name })), index: routes.length - 1 }}>
        <Stack.Navigator screenOptions={{ presentation: 'modal', headerShown: false }}>
          <Stack.Screen name="Beneath" component={Beneath} />
          <Stack.Screen name="Modal" component={Modal} />
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>,
  );
  const hasRoom = (height: number) => JSON.stringify(screen.toJSON()).includes(`"paddingTop":${height}`);
  // Looks for both paddings, so the wrong one must be absent too: for a room of 59 the pair is
  // `[false, true]`.
  expect([hasRoom(0), hasRoom(CLOCK)]).toEqual([room === 0, room === CLOCK]);
});
