import { BottomSheetTextInput as SheetInput, useBottomSheet } from '@gorhom/bottom-sheet';
import { type ComponentType, useImperativeHandle, useRef } from 'react';
import type { TextInputProps as PlatformInputProps } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { TextInput, type TextInputHandle, type TextInputProps } from '../TextInput';

const Input = SheetInput as ComponentType<PlatformInputProps>;

/** The kit's text field for use in a sheet, which moves up with the keyboard. It takes the focus once the sheet is up. */
export function BottomSheetTextInput({ ref, autoFocus = true, ...props }: Omit<TextInputProps, 'Input'>) {
  const { animatedIndex } = useBottomSheet();
  const input = useRef<TextInputHandle>(null);
  const focus = () => input.current?.focus();
  useImperativeHandle(ref, () => ({ focus, blur: () => input.current?.blur() }));

  // Earlier, a browser would scroll the page to the field that is still below its edge.
  useAnimatedReaction(
    () => animatedIndex.get() > -0.01,
    (isUp, wasUp) => {
      if (autoFocus && isUp && !wasUp) scheduleOnRN(focus);
    },
  );
  return <TextInput {...props} ref={input} Input={Input} />;
}
