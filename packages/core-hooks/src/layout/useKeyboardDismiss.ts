import { Keyboard } from 'react-native';

/** Leaves the field in use as well: Android's keeps the focus when its keyboard is put away. */
const dismiss = () => Keyboard.dismiss();

export const useKeyboardDismiss = () => dismiss;
