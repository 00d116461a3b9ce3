import { useKeyboardState } from 'react-native-keyboard-controller';

export const useKeyboard = () => ({ keyboardShown: useKeyboardState((state) => state.isVisible) });
