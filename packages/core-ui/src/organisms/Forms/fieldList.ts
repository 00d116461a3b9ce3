import { createContext, useContext } from 'react';
import { useFormContext } from 'react-hook-form';
import { Keyboard } from 'react-native';

import type { TextInputProps } from '../../atoms/TextInput';
import type { FormField } from './types';

const TYPED = ['text', 'email', 'password', 'phone'];

/** All fields of the form around a field, in their order. Empty outside of a `FormBuilder`. */
export const FieldList = createContext<FormField[]>([]);

export const useFieldList = () => useContext(FieldList);

/** Sends the form from its last field. */
export const SubmitForm = createContext<(() => void) | undefined>(undefined);

/**
 * The keyboard's return key leads on to the next field that takes typing. After the last one it sends the form, or closes
 * the keyboard when there is more to fill in. It doesn't pass an empty street, which a press opens: its text would end up
 * in the house number.
 */
export function useReturnKey(name: string): TextInputProps {
  const fields = useFieldList();
  const submit = useContext(SubmitForm);
  const { getValues, setFocus } = useFormContext();
  const position = fields.findIndex((field) => field.name === name);
  const next = fields.find((field, index) => index > position && TYPED.includes(field.type) && !field.isDisabled);
  if (next && position >= 0) {
    const goOn = () => {
      const between = fields.slice(position + 1, fields.indexOf(next));
      const street = between.find((field) => field.type === 'autocomplete' && !getValues(field.name));
      if (street) Keyboard.dismiss();
      setFocus((street ?? next).name);
    };
    return { returnKeyType: 'next', submitBehavior: 'submit', onSubmitEditing: goOn };
  }
  return submit ? { returnKeyType: 'go', onSubmitEditing: submit } : { returnKeyType: 'done' };
}
