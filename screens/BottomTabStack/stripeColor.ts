import { Config } from 'core-config';

export const STRIPE_COLOR = Config.IS_LUMISSE ? 'status.error' : 'primary.base';
