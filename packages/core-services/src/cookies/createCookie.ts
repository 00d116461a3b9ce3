import { dayjs } from 'core-utils';

import type { Cookie } from './cookiesSdk.types';

/** A cookie for the shop's web pages, good for a year. */
export const createCookie = (name: string, value: string | number, version = '1'): Cookie => ({
  name,
  value: String(value),
  path: '/',
  expires: dayjs().add(1, 'year').toISOString(),
  secure: true,
  httpOnly: false,
  version,
});
