import { BottomSheetTextInput as SheetInput, useBottomSheet } from '@gorhom/bottom-sheet';
import { avoidKeyboard } from 'core-hooks';
import { type ComponentType, useEffect, useImperativeHandle, useRef } from 'react';
import { Platform, type TextInputProps as PlatformInputProps } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { TextInput, type TextInputHandle, type TextInputProps } from '../TextInput';
import { useOwnText } from './useOwnText';

/** The sheet's own input moves it with the keyboard. In browsers it fails as it loses the focus. */
const Input = Platform.OS === 'web' ? undefined : (SheetInput as ComponentType<PlatformInputProps>);

interface Props extends Omit<TextInputProps, 'Input'> {
  /** For a field that slides into the open sheet: browsers don't focus it earlier. */
  focusDelay?: number;
}

/** The kit's text field for use in a sheet, which moves up with the keyboard. It takes the focus once the sheet is up. */
export function BottomSheetTextInput({ ref, autoFocus = true, focusDelay = 0, onBlur, ...props }: Props) {
  const { animatedIndex } = useBottomSheet();
  const { text, type, follow } = useOwnText(props);
  const input = useRef<TextInputHandle>(null);
  const focus = () => input.current?.focus();
  useEffect(avoidKeyboard, []);
  useImperativeHandle(ref, () => ({ focus, blur: () => input.current?.blur() }));
  const focusSoon = () => setTimeout(focus, focusDelay);

  // Earlier, a browser would scroll the page to the field that is still below its edge.
  useAnimatedReaction(
    () => animatedIndex.get() > -0.01,
    (isUp, wasUp) => {
      if (autoFocus && isUp && !wasUp) scheduleOnRN(focusSoon);
    },
  );
  return (
    <TextInput
      {...props}
      ref={input}
      Input={Input}
      value={text}
      onChangeText={type}
      onBlur={(event) => {
        follow();
        onBlur?.(event);
      }}
    />
  );
}
