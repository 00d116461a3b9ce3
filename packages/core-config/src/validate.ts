import { type Guard, type Guarded, Logger } from 'core-utils';

export const stringToBoolean = (value?: string | null) => value?.toLowerCase() === 'true';

type Schema = Record<string, Guard<unknown>>;
export type Checked<Guards extends Schema> = { [Key in keyof Guards]: Guarded<Guards[Key]> };

/** The settings are checked at every start, before anything is drawn. */
export function validateConfig(schema: Schema, config: Record<string, unknown>) {
  const faults = Object.keys(schema).filter((key) => !schema[key]?.(config[key]));
  if (faults.length === 0) return;
  const error = new Error(`Settings that are missing or wrong: ${faults.join(', ')}`);
  Logger.sentry.captureException(error, { tags: { scope: 'app-config', type: 'validation-error' } });
}
