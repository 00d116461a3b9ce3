import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { useLayer } from './useLayer';

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();
const close = jest.fn();

const Question = () => (useLayer(true, close) ? <Text>Sure?</Text> : null);

it('a question goes with its page, and never stands there when that comes back', () => {
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Jacket" component={Question} />
        <Stack.Screen name="Backpack">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  screen.getByText('Sure?');
  act(() => navigation.dispatch(StackActions.push('Backpack')));
  expect(screen.queryByText('Sure?', { includeHiddenElements: true })).toBeNull();
  expect(close).toHaveBeenCalledTimes(1);
  // A page that rests beneath another one has not heard of it yet.
  act(() => navigation.goBack());
  expect(screen.queryByText('Sure?')).toBeNull();
});
