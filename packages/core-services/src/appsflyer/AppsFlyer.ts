import { Config } from 'core-config';
import { Logger } from 'core-utils';

import { attributionSdk } from './attributionSdk';
import type { AttributionData } from './attributionSdk.types';

type SetParams = (params: AttributionData) => void;

/** Install reports name the media source in full, links by its short name. */
const withSource = (data: AttributionData) => ({ ...data, pid: data.pid ?? data.media_source });

function safely(attach: () => void) {
  try {
    attach();
  } catch (error) {
    Logger.sentry.captureException(error);
  }
}

export const AppsFlyer = {
  onInstallConversionFailure: () =>
    safely(() =>
      attributionSdk.onInstallConversionFailure((failure) =>
        Logger.warn('[AppsFlyer] - Install conversion failed', failure),
      ),
    ),
  deepLinkListener: (setParams: SetParams) =>
    safely(() => attributionSdk.onLink((data) => setParams(withSource(data)))),
  onInstallConversionData: (setParams: SetParams) =>
    safely(() => attributionSdk.onInstallConversion((data) => setParams(withSource(data)))),
  initAppsFlyer: async () => {
    if (Config.IS_DEVELOPMENT) {
      Logger.log('[AppsFlyer] - SDK not started in development.');
      return;
    }
    try {
      await attributionSdk.start({ appId: Config.APP_FLYER_APP_ID, devKey: Config.APP_FLYER_DEV_KEY });
    } catch (error) {
      Logger.sentry.captureException(error);
    }
  },
};
