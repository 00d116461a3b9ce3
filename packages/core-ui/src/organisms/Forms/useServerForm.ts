import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';

import { flatten } from './createDefaultValues';
import { createNestedObject } from './readFormSchema';
import type { FormField } from './types';

/** By the names of the fields: "location.city". */
type Values = Record<string, unknown>;

interface Schema {
  fields: FormField[];
  defaultValues: Values;
}

/**
 * The state of a form that the server may describe anew while it is open, for another country, say. Each description
 * brings values of its own, also for what has no field, such as a token. What the shopper has typed stays.
 */
export function useServerForm({ fields, defaultValues }: Schema, typedBefore: Values = {}) {
  const [first] = useState({ ...defaultValues, ...typedBefore });
  const form = useForm({ defaultValues: createNestedObject(first), shouldUnregister: true });
  const written = useRef(defaultValues);

  const isChanged = (name: string) => {
    const value: unknown = form.getValues(name);
    return value !== undefined && value !== written.current[name];
  };
  const phone = fields.find(({ type }) => type === 'phone')?.name;
  /** A number that was typed belongs to the dial code beside it. */
  const isTyped = (name: string) => isChanged(name) || (name === 'dialCode' && phone !== undefined && isChanged(phone));

  const write = useEffectEvent((values: Values) => {
    for (const name of Object.keys({ ...written.current, ...values })) {
      if (!isTyped(name)) form.setValue(name, values[name]);
    }
  });
  // The form forgets what has no field, unless it is written into it.
  useEffect(() => write(first), [first]);
  useEffect(() => {
    write(defaultValues);
    written.current = defaultValues;
    // A field that comes later begins with them.
    form.resetDefaultValues(createNestedObject(defaultValues));
  }, [form, defaultValues]);

  return {
    form,
    getTyped: () => flatten(form.getValues(), true).filter(([name]) => isTyped(name)),
  };
}
