import { Config } from 'core-config';

import { createClient } from './createClient';

/** Sends every operation to the chosen shop. */
export const gqlClient = createClient(Config.API_URL);
