import { getFieldErrors } from 'core-api';
import type { FieldValues, Path, UseFormReturn } from 'react-hook-form';

/**
 * Puts what the server refused under the inputs that it names, such as "location.postcode", and gives the messages that
 * stand there. `toInput` translates names where the form has others.
 */
export function showFieldErrors<Values extends FieldValues>(
  form: UseFormReturn<Values>,
  error: unknown,
  toInput = (name: string) => name,
) {
  // A message for an input that the form lacks would keep the form from ever being sent again. The values don't tell
  // which inputs there are: an empty one may have none.
  const inputs = form.control._names.mount;
  const fields = getFieldErrors(error)
    .map(({ name, message }) => ({ name: toInput(name), message }))
    .filter(({ name }) => inputs.has(name));
  fields.forEach(({ name, message }, place) => {
    form.setError(name as Path<Values>, { type: 'server', message }, { shouldFocus: place === 0 });
  });
  return fields.map(({ message }) => message);
}
