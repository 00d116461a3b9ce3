import { createStandIn } from '../standIn';
import type { AttributionSdk } from './attributionSdk.types';

export const attributionSdk = createStandIn<AttributionSdk>('attribution', {
  start: async () => {},
  onInstallConversion: () => {},
  onInstallConversionFailure: () => {},
  onLink: () => {},
});
