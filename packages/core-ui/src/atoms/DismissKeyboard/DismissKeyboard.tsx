import type { ReactNode } from 'react';
import { Keyboard } from 'react-native';

import { PlatformPressable } from '../../styling/PlatformPressable';

/** A tap beside the fields puts the keyboard away. */
export const DismissKeyboard = ({ children }: { children?: ReactNode }) => (
  <PlatformPressable accessible={false} onPress={Keyboard.dismiss} style={{ flexGrow: 1 }}>
    {children}
  </PlatformPressable>
);
