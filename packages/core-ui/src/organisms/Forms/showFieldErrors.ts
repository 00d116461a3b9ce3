import { getFieldErrors } from 'core-api';
import type { FieldValues, Path, UseFormReturn } from 'react-hook-form';

/** Puts what the server refused under the inputs that it names, such as "location.postcode". */
export function showFieldErrors<Values extends FieldValues>(form: UseFormReturn<Values>, error: unknown) {
  // A message for an input that the form lacks would keep the form from ever being sent again. The values don't tell
  // which inputs there are: an empty one may have none.
  const inputs = form.control._names.mount;
  const fields = getFieldErrors(error).filter(({ name }) => inputs.has(name));
  fields.forEach(({ name, message }, place) => {
    form.setError(name as Path<Values>, { type: 'server', message }, { shouldFocus: place === 0 });
  });
}
