import { createContext, useContext } from 'react';
import { useFormContext } from 'react-hook-form';

import type { TextInputProps } from '../../atoms/TextInput';
import type { FormField } from './types';

const TYPED = ['text', 'email', 'password', 'phone'];

export const FieldOrder = createContext<string[]>([]);

/** The fields that take typing, in the order in which the keyboard goes through them. */
export const getTypedFields = (fields: FormField[]) =>
  fields.filter(({ type, isDisabled }) => TYPED.includes(type) && !isDisabled).map(({ name }) => name);

/** The keyboard's return key leads on to the next field, and closes the keyboard after the last one. */
export function useReturnKey(name: string): TextInputProps {
  const names = useContext(FieldOrder);
  const { setFocus } = useFormContext();
  const position = names.indexOf(name);
  const next = position < 0 ? undefined : names[position + 1];
  return next
    ? { returnKeyType: 'next', submitBehavior: 'submit', onSubmitEditing: () => setFocus(next) }
    : { returnKeyType: 'done' };
}
