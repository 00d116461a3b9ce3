import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { useRefreshOnFocus } from './useRefreshOnFocus';

type Screens = { Orders: { isReady: boolean }; Order: undefined };
const Stack = createNativeStackNavigator<Screens>();
const navigation = createNavigationContainerRef<Screens>();
const refetch = jest.fn();

function Orders({ route }: NativeStackScreenProps<Screens, 'Orders'>) {
  useRefreshOnFocus(() => refetch(), route.params.isReady);
  return null;
}

function leaveAndReturn() {
  act(() => navigation.navigate('Order'));
  act(() => navigation.goBack());
}

it('refreshes at each return to the screen, however often it is drawn', () => {
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Orders" component={Orders} initialParams={{ isReady: false }} />
        <Stack.Screen name="Order">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  leaveAndReturn();
  act(() => navigation.setParams({ isReady: true }));
  act(() => navigation.setParams({ isReady: true }));
  expect(refetch).not.toHaveBeenCalled();

  leaveAndReturn();
  leaveAndReturn();
  expect(refetch).toHaveBeenCalledTimes(2);
});
