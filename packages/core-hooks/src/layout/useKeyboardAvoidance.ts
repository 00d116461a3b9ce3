import { useFocusEffect } from '@react-navigation/native';
import { Platform } from 'react-native';
import { AndroidSoftInputModes, KeyboardController } from 'react-native-keyboard-controller';

/** Before Android 11 a window that adjusts nothing is not even told of the keyboard. */
const NOTHING =
  Platform.OS === 'android' && Platform.Version < 30
    ? AndroidSoftInputModes.SOFT_INPUT_ADJUST_RESIZE
    : AndroidSoftInputModes.SOFT_INPUT_ADJUST_NOTHING;

/** How many forms and sheets in use avoid the keyboard. The next one begins before the last one has ended. */
let avoiding = 0;

/** For what keeps clear of the keyboard by itself: Android must not push the whole screen up as well, until it ends. */
export function avoidKeyboard() {
  avoiding += 1;
  KeyboardController.setInputMode(NOTHING);
  return () => {
    avoiding -= 1;
    if (avoiding === 0) KeyboardController.setInputMode(AndroidSoftInputModes.SOFT_INPUT_ADJUST_PAN);
  };
}

/** The same for a screen, while it is in front. */
export const useKeyboardAvoidance = () => useFocusEffect(avoidKeyboard);
