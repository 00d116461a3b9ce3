import type { ReactNode } from 'react';
import { Keyboard, Pressable } from 'react-native';

/** A tap beside the fields puts the keyboard away. */
export const DismissKeyboard = ({ children }: { children?: ReactNode }) => (
  <Pressable accessible={false} onPress={Keyboard.dismiss}>
    {children}
  </Pressable>
);
