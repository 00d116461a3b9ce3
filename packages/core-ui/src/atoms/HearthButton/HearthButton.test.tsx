import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useUserStore } from 'core-stores';

import { HearthButton } from './HearthButton';

const Stack = createNativeStackNavigator();
const onPress = jest.fn();

function show(productId: string) {
  const navigation = createNavigationContainerRef();
  render(
    <NavigationContainer ref={navigation}>
      <BottomSheetModalProvider>
        <Stack.Navigator>
          <Stack.Screen name="Product">{() => <HearthButton productId={productId} onPress={onPress} />}</Stack.Screen>
          <Stack.Screen name="Login">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </BottomSheetModalProvider>
    </NavigationContainer>,
  );
  fireEvent.press(screen.getByRole('button'));
  return navigation.getCurrentRoute();
}

beforeEach(() => onPress.mockClear());

it('sends guests to sign in', () => {
  useUserStore.setState({ authState: 'unauthenticated' });
  expect(show('1')).toMatchObject({
    name: 'Login',
    params: { screen: 'Auth', params: { source: 'add_to_wishlist', type: 'SignIn' } },
  });
  expect(onPress).not.toHaveBeenCalled();
});

it('opens the wishlists for shoppers who are signed in, if there is a product', () => {
  useUserStore.setState({ authState: 'authenticated' });
  show('');
  expect(onPress).not.toHaveBeenCalled();
  screen.unmount();
  expect(show('1')).toMatchObject({ name: 'Product' });
  expect(onPress).toHaveBeenCalledTimes(1);
});
