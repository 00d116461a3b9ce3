import { isString, Logger } from 'core-utils';

/** A field's rule out of the server's regular expression. One that is none is reported, and rules nothing. */
export function createPattern(validation: unknown, message: string) {
  if (!isString(validation)) return undefined;
  try {
    return { value: new RegExp(validation), message };
  } catch (error) {
    Logger.sentry.captureException(error);
    return undefined;
  }
}
