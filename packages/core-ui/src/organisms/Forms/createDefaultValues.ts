import { isObject, isString } from 'core-utils';

import { withoutDialCode } from '../../molecules/PhoneInput/phoneNumber';
import { getDeviceDialCode } from './deviceDialCode';
import type { FormField, FormSchema } from './types';

/** The values of nested records, under their dotted names or, in a flat form, under their own. */
export const flatten = (values: Record<string, unknown>, isNested: boolean, path = ''): [string, unknown][] =>
  Object.entries(values).flatMap(([key, value]): [string, unknown][] => {
    const name = isNested && path ? `${path}.${key}` : key;
    return isObject(value) ? flatten(value, isNested, name) : [[name, value]];
  });

/**
 * The values that a form starts with, under the names of its fields. The phone's dial code stands apart from the number,
 * as "dialCode".
 */
export function createDefaultValues(
  { defaultValue }: FormSchema,
  fields: FormField[],
  isNested = false,
): Record<string, unknown> {
  const values = flatten(defaultValue ?? {}, isNested);
  const dialCode = fields.find(({ type }) => type === 'phone')?.usedCountryCode;
  if (!dialCode) return { ...Object.fromEntries(values), dialCode: getDeviceDialCode() };
  const withoutCode = values.map(([name, value]) =>
    name.includes('phone') ? [name, isString(value) ? withoutDialCode(value, dialCode) : ''] : [name, value],
  );
  return { ...Object.fromEntries(withoutCode), dialCode };
}
