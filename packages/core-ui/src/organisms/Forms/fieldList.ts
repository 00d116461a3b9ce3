import { createContext, useContext } from 'react';
import { useFormContext } from 'react-hook-form';

import type { TextInputProps } from '../../atoms/TextInput';
import type { FormField } from './types';

const TYPED = ['text', 'email', 'password', 'phone'];

/** All fields of the form around a field, in their order. Empty outside of a `FormBuilder`. */
export const FieldList = createContext<FormField[]>([]);

export const useFieldList = () => useContext(FieldList);

/** The keyboard's return key leads on to the next field that takes typing, and closes the keyboard after the last one. */
export function useReturnKey(name: string): TextInputProps {
  const fields = useFieldList();
  const { setFocus } = useFormContext();
  const position = fields.findIndex((field) => field.name === name);
  const next = fields.find((field, index) => index > position && TYPED.includes(field.type) && !field.isDisabled);
  return next && position >= 0
    ? { returnKeyType: 'next', submitBehavior: 'submit', onSubmitEditing: () => setFocus(next.name) }
    : { returnKeyType: 'done' };
}
