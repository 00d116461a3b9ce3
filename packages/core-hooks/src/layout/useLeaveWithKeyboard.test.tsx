import { NavigationContext } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import { DeviceEventEmitter, Keyboard, Platform } from 'react-native';

import { useLeaveWithKeyboard } from './useLeaveWithKeyboard';

function Form() {
  useLeaveWithKeyboard();
  return null;
}

it.each([
  ['a field is left with its keyboard on Android', 'android', true, 1],
  ['the field of a page above keeps its focus', 'android', false, 0],
  ['iPhones leave a field by themselves', 'ios', true, 0],
] as const)('%s', (_title, os, isFocused, times) => {
  jest.replaceProperty(Platform, 'OS', os);
  const leave = jest.spyOn(Keyboard, 'dismiss').mockClear();
  const navigation = { isFocused: () => isFocused, addListener: () => () => undefined };
  render(
    <NavigationContext value={navigation as never}>
      <Form />
    </NavigationContext>,
  );
  DeviceEventEmitter.emit('keyboardDidHide');
  expect(leave).toHaveBeenCalledTimes(times);
});
