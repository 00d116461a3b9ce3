import { Keyboard } from 'react-native';

const dismiss = () => {
  if (Keyboard.isVisible()) Keyboard.dismiss();
};

export const useKeyboardDismiss = () => dismiss;
