import { TextInput, type TextInputProps } from '../TextInput';

/** The sheet's own input asks for the phone's focused one as it loses the focus, which fails in browsers. */
export const BottomSheetTextInput = (props: Omit<TextInputProps, 'Input'>) => <TextInput autoFocus {...props} />;
