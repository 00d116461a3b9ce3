import { Config } from 'core-config';
import { Logger } from 'core-utils';

import { facebookSdk } from './facebookSdk';
import type { FacebookParameters } from './facebookSdk.types';

const isDevelopment = Config.STAGE === 'development';

function initializeSDK() {
  try {
    facebookSdk.initialize();
    Logger.log('[Facebook] - SDK initialized');
  } catch (error) {
    Logger.sentry.captureException(error);
  }
}

async function setAdvertiserTrackingEnabled() {
  try {
    await facebookSdk.setAdvertiserTrackingEnabled(true);
    Logger.log('[Facebook] - Advertiser tracking enabled');
  } catch (error) {
    Logger.sentry.captureException(error);
  }
}

function logEvent(name: string, params?: FacebookParameters) {
  if (isDevelopment) {
    if (Config.SHOW_ANALYTICS_LOGS) Logger.json(name, params);
    return;
  }
  try {
    if (name === 'fb_mobile_purchase' && params?.value !== undefined)
      facebookSdk.logPurchase(Number(params.value), String(params.currency), params);
    else facebookSdk.logEvent(name, params);
  } catch (error) {
    Logger.sentry.captureException(error);
  }
}

export const Facebook = { initializeSDK, logEvent, setAdvertiserTrackingEnabled };
