import { useController } from 'react-hook-form';

import { testID } from '../../../testID';
import { createRules } from '../createRules';
import type { FieldProps } from '../Field';

/** Connects an input to its value, with the server's rules and their messages. */
export function useFieldController({ name, label, config, errors }: FieldProps) {
  const { field, fieldState } = useController({ name, rules: createRules(config, errors) });
  return {
    field,
    /** Servers may send a house number as a number. */
    text: field.value == null ? '' : String(field.value),
    look: { label, error: fieldState.error?.message, testID: testID.general.input(name) },
  };
}
