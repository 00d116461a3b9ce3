import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { createContext, use } from 'react';
import { Text } from 'react-native';

import { useLayer } from './useLayer';

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();
const close = jest.fn();

/** Pages of one kind can share it. */
const IsOpen = createContext(false);
const Product = () => (useLayer(use(IsOpen), close) ? <Text>Which size?</Text> : null);

const shop = (isOpen: boolean) => (
  <IsOpen value={isOpen}>
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Product" component={Product} />
      </Stack.Navigator>
    </NavigationContainer>
  </IsOpen>
);
const openAnother = () => act(() => navigation.dispatch(StackActions.push('Product')));
const countQuestions = () => screen.queryAllByText('Which size?', { includeHiddenElements: true }).length;

beforeEach(() => close.mockClear());

it('a question goes with its page, and never stands there when that comes back', () => {
  render(shop(true));
  openAnother();
  expect(close).toHaveBeenCalledTimes(1);
  // A page that rests beneath another one has not heard of it yet.
  act(() => navigation.goBack());
  expect(countQuestions()).toBe(0);
});

it('a page beneath leaves alone what the one on top opens', () => {
  render(shop(false));
  openAnother();
  screen.rerender(shop(true));
  expect(countQuestions()).toBe(1);
  expect(close).not.toHaveBeenCalled();
});
