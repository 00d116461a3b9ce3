import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { AndroidSoftInputModes, KeyboardController } from 'react-native-keyboard-controller';

import { useKeyboardAvoidance } from './useKeyboardAvoidance';

const Stack = createNativeStackNavigator<Record<string, undefined>>();
const navigation = createNavigationContainerRef<Record<string, undefined>>();
const Page = () => null;
const Form = () => {
  useKeyboardAvoidance();
  return null;
};

it('lets Android push up screens, but no form, whatever screen it follows', () => {
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Page" component={Page} />
        <Stack.Screen name="SignIn" component={Form} />
        <Stack.Screen name="ForgottenPassword" component={Form} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const doesPush = (move: () => void) => {
    act(move);
    return (
      jest.mocked(KeyboardController.setInputMode).mock.lastCall?.[0] === AndroidSoftInputModes.SOFT_INPUT_ADJUST_PAN
    );
  };
  expect([
    doesPush(() => navigation.navigate('SignIn')),
    doesPush(() => navigation.navigate('ForgottenPassword')),
    doesPush(() => navigation.goBack()),
    doesPush(() => navigation.goBack()),
  ]).toEqual([false, false, false, true]);
});
