import { TextInput, type TextInputProps } from '../../../atoms/TextInput';
import { PasswordInput } from '../../../molecules/PasswordInput';
import { getAutofillHints } from '../autofillHints';
import type { FieldProps } from '../Field';
import { useReturnKey } from '../fieldList';
import { getKeyboardHints } from '../keyboardHints';
import { useFieldController } from './useFieldController';

function useTextField(props: FieldProps): TextInputProps {
  const { name, placeholder, isDisabled, autoFocus } = props;
  const { field, text, look } = useFieldController(props);
  return {
    ...look,
    ...useReturnKey(name),
    name,
    placeholder,
    isDisabled,
    autoFocus,
    value: text,
    onChangeText: field.onChange,
    onBlur: field.onBlur,
    ref: field.ref,
  };
}

export const TextField = (props: FieldProps) => (
  <TextInput
    {...useTextField(props)}
    {...getAutofillHints(props.name)}
    {...getKeyboardHints(props.name)}
    keyboardType="default"
  />
);

export function EmailField(props: FieldProps) {
  const { onChangeText, ...input } = useTextField(props);
  return (
    <TextInput
      {...input}
      // Keyboards put a blank behind the address that they suggest.
      onChangeText={(text) => onChangeText?.(text.trim())}
      keyboardType="email-address"
      autoCapitalize="none"
      autoComplete="email"
      textContentType="emailAddress"
      autoCorrect={false}
    />
  );
}

export const PasswordField = (props: FieldProps) => (
  <PasswordInput {...useTextField(props)} isNewPassword={props.isNewPassword} />
);
