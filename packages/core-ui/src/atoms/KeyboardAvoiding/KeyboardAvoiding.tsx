import { Device } from 'core-theme';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView } from 'react-native';

interface Props {
  children?: ReactNode;
  keyboardVerticalOffset?: number;
}

export const KeyboardAvoiding = ({ children, keyboardVerticalOffset = 0 }: Props) => (
  <KeyboardAvoidingView
    enabled
    behavior={Device.isApple ? 'padding' : 'height'}
    keyboardVerticalOffset={keyboardVerticalOffset}
    style={{ flex: 1 }}
  >
    {children}
  </KeyboardAvoidingView>
);
