import { safeParse } from 'core-utils';
import { set } from 'react-hook-form';

import { createDefaultValues } from './createDefaultValues';
import { createFieldsFromWidgets, type FieldOptions } from './createFieldsFromWidgets';
import type { FormSchema } from './types';

/** Turns dotted names into nested records: "name.firstName" becomes the member `firstName` of `name`. */
export function createNestedObject(values: Record<string, unknown>): Record<string, unknown> {
  const nested = {};
  for (const [path, value] of Object.entries(values)) set(nested, path, value);
  return nested;
}

/**
 * The fields and default values of a schema text, ready for `useForm` and `FormBuilder`. Nothing while there is no text,
 * and for one that cannot be read.
 *
 * The default values also hold some without a field, such as a token. A form whose fields come and go
 * (`shouldUnregister`) forgets them; `useServerForm` keeps them.
 */
export function readFormSchema(text: string | null | undefined, options: FieldOptions = {}) {
  const schema = safeParse<FormSchema>(text);
  if (!schema) return undefined;
  const fields = createFieldsFromWidgets(schema.properties, options);
  const values = createDefaultValues(schema, fields, options.isNestedForm);
  return { fields, defaultValues: options.isNestedForm ? createNestedObject(values) : values };
}
