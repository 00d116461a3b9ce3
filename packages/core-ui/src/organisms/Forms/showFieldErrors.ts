import { getFieldErrors } from 'core-api';
import type { FieldValues, Path, UseFormReturn } from 'react-hook-form';

/** Puts what the server refused under the inputs that it names. */
export function showFieldErrors<Values extends FieldValues>(form: UseFormReturn<Values>, error: unknown) {
  const names = Object.keys(form.getValues());
  const fields = getFieldErrors(error).filter(({ name }) => names.includes(name));
  fields.forEach(({ name, message }, place) => {
    form.setError(name as Path<Values>, { type: 'server', message }, { shouldFocus: place === 0 });
  });
}
