import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { Platform } from 'react-native';
import { AndroidSoftInputModes, KeyboardController } from 'react-native-keyboard-controller';

/** Before Android 11 a window that adjusts nothing is not even told of the keyboard. */
const NOTHING =
  Platform.OS === 'android' && Platform.Version < 30
    ? AndroidSoftInputModes.SOFT_INPUT_ADJUST_RESIZE
    : AndroidSoftInputModes.SOFT_INPUT_ADJUST_NOTHING;

/** For screens whose forms keep clear of the keyboard by themselves: Android must not push the whole screen up as well. */
export function useKeyboardAvoidance() {
  useFocusEffect(
    useCallback(() => {
      KeyboardController.setInputMode(NOTHING);
      return () => KeyboardController.setInputMode(AndroidSoftInputModes.SOFT_INPUT_ADJUST_PAN);
    }, []),
  );
}
