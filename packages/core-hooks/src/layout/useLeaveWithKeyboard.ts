import { useEffect } from 'react';
import { Keyboard } from 'react-native';

/** For fields that count once they are left: Android's aren't left when their keyboard is put away. */
export function useLeaveWithKeyboard() {
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidHide', () => Keyboard.dismiss());
    return () => subscription.remove();
  }, []);
}
