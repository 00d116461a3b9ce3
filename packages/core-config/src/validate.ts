import { Logger } from 'core-utils';

export const stringToBoolean = (value?: string | null) => value?.toLowerCase() === 'true';

/** The settings are checked at every start, before anything is drawn: a schema library would take longer than the check. */
type Rule<Value> = (value: unknown) => value is Value;
type Schema = Record<string, Rule<unknown>>;
export type Checked<Rules extends Schema> = {
  [Key in keyof Rules]: Rules[Key] extends Rule<infer Value> ? Value : never;
};

export const text: Rule<string> = (value) => typeof value === 'string';
export const flag: Rule<boolean> = (value) => typeof value === 'boolean';
export const oneOf =
  <Name extends string>(...names: Name[]): Rule<Name> =>
  (value): value is Name =>
    names.some((name) => name === value);
export const listOf =
  <Value>(rule: Rule<Value>): Rule<Value[]> =>
  (value): value is Value[] =>
    Array.isArray(value) && value.every(rule);

const findFaults = (schema: Schema, value: unknown) =>
  Object.keys(schema).filter((key) => !schema[key]?.((value as Record<string, unknown> | undefined)?.[key]));

export const record =
  <Rules extends Schema>(schema: Rules): Rule<Checked<Rules>> =>
  (value): value is Checked<Rules> =>
    findFaults(schema, value).length === 0;

export function validateConfig(schema: Schema, config: unknown) {
  const faults = findFaults(schema, config);
  if (faults.length === 0) return;
  const error = new Error(`Settings that are missing or wrong: ${faults.join(', ')}`);
  Logger.sentry.captureException(error, { tags: { scope: 'app-config', type: 'validation-error' } });
}
