import type { TextInputProps } from '../../atoms/TextInput';

type Hints = Pick<TextInputProps, 'autoCapitalize' | 'autoCorrect'>;

const NAME: Hints = { autoCapitalize: 'words', autoCorrect: false };
const CODE: Hints = { autoCapitalize: 'characters', autoCorrect: false };

/** Keyboards "correct" what is no word of the language. */
const HINTS: Partial<Record<string, Hints>> = {
  firstName: NAME,
  lastName: NAME,
  company: NAME,
  street: NAME,
  city: NAME,
  postcode: CODE,
  identificationNumber: CODE,
  vatNumber: CODE,
};

/** By the field's name, wherever in a form it stands. */
export const getKeyboardHints = (name: string) => HINTS[name.slice(name.lastIndexOf('.') + 1)];
