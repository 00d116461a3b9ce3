import appsFlyer from 'react-native-appsflyer';

import type { AttributionSdk } from './attributionSdk.types';

/** How long the install report waits for the shopper's answer to the system's tracking question. */
const TRACKING_ANSWER_SECONDS = 60;

export const attributionSdk: AttributionSdk = {
  start: (options) =>
    appsFlyer.initSdk({
      ...options,
      isDebug: false,
      onDeepLinkListener: true,
      onInstallConversionDataListener: true,
      timeToWaitForATTUserAuthorization: TRACKING_ANSWER_SECONDS,
    }),
  onInstallConversion: (listener) => {
    appsFlyer.onInstallConversionData((conversion) => {
      if (conversion.status === 'success') listener(conversion.data);
    });
  },
  onInstallConversionFailure: (listener) => {
    appsFlyer.onInstallConversionFailure(listener);
  },
  onLink: (listener) => {
    appsFlyer.onDeepLink((link) => {
      if (link.deepLinkStatus === 'FOUND') listener(link.data);
    });
  },
};
