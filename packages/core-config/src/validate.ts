import { Logger } from 'core-utils';
import type { z } from 'zod';

export const stringToBoolean = (value?: string | null) => value?.toLowerCase() === 'true';

export function validateConfig(schema: z.ZodType, config: unknown) {
  const result = schema.safeParse(config);
  if (result.success) return;
  Logger.sentry.captureException(result.error, { tags: { scope: 'app-config', type: 'validation-error' } });
}
