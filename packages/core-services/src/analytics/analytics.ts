import { Config } from 'core-config';
import { setEventLogger } from 'core-stores';
import { Logger, truncateString } from 'core-utils';

import { firebaseSdk } from '../firebase/firebaseSdk';
import type { EventParameters } from '../firebase/firebaseSdk.types';
import { getLocationEventStatus, getNotificationEventStatus } from '../permissions/permissions';

/** The analytics service refuses longer values of user properties. */
const MAX_PROPERTY_LENGTH = 36;
const CAMPAIGN_DETAILS = ['aclid', 'campaign', 'content', 'cp1', 'medium', 'source', 'term'] as const;

type CampaignDetails = Partial<Record<(typeof CAMPAIGN_DETAILS)[number], string>>;
type UserProperties = Record<string, string | null>;

const isDevelopment = Config.STAGE === 'development';

/** Development builds send nothing, and can show what they would have sent. */
function staysHere(log: () => void) {
  if (isDevelopment && Config.SHOW_ANALYTICS_LOGS) log();
  return isDevelopment;
}

/** No failure of the service reaches the app; each becomes a crash report. */
async function report(call: () => Promise<void>) {
  try {
    await call();
  } catch (error) {
    Logger.sentry.captureException(error);
  }
}

export async function logEvent(name: string, parameters?: EventParameters | null) {
  if (staysHere(() => Logger.json('logEvent', name, parameters))) return;
  try {
    await firebaseSdk.logEvent(name, parameters ?? undefined);
  } catch (error) {
    Logger.warn(error);
    Logger.sentry.captureException(error, { tags: { eventName: name } });
  }
}

export async function logScreenView(name: string) {
  const screen = { screen_class: name, screen_name: name };
  if (staysHere(() => Logger.info(`logScreenView: ${JSON.stringify(screen)}`))) return;
  await report(() => firebaseSdk.logScreenView(screen));
}

export async function logAppOpen() {
  if (staysHere(() => Logger.info('logAppOpen'))) return;
  await report(firebaseSdk.logAppOpen);
}

export async function setUserId(id: string | null) {
  if (staysHere(() => Logger.json('setUserId', id))) return;
  await report(() => firebaseSdk.setUserId(id));
}

export async function setUserProperty(name: string, value: string | null) {
  if (staysHere(() => Logger.json('setUserProperty', name, value))) return;
  await report(() => firebaseSdk.setUserProperty(name, value));
}

/** A property without a value is cleared, or the next customer of this phone would inherit it. */
export async function setUserProperties(properties: UserProperties) {
  if (staysHere(() => Logger.json('setUserProperties', properties))) return;
  const notificationStatus = await getNotificationEventStatus();
  const locationStatus = await getLocationEventStatus();
  const { user_id: userId, ...others } = properties;
  const statuses = { user_location_status_app: locationStatus, user_notific_status_app: notificationStatus };
  const values = Object.entries({ ...others, ...statuses }).map(([name, value]) => [
    name,
    value ? truncateString(value, MAX_PROPERTY_LENGTH) : null,
  ]);
  if (userId !== undefined) await report(() => firebaseSdk.setUserId(userId || null));
  await report(() => firebaseSdk.setUserProperties(Object.fromEntries(values)));
}

export async function setDefaultEventParameters(parameters: EventParameters) {
  if (staysHere(() => Logger.json('setDefaultEventParameters', parameters))) return;
  await report(() => firebaseSdk.setDefaultEventParameters(parameters));
}

export const setConsent = () =>
  report(() =>
    firebaseSdk.setConsent({
      ad_personalization: true,
      ad_storage: true,
      ad_user_data: true,
      analytics_storage: true,
      functionality_storage: true,
      personalization_storage: true,
      security_storage: true,
    }),
  );

export async function getAnalyticsSession() {
  try {
    const [instanceId, sessionId] = await Promise.all([firebaseSdk.getAppInstanceId(), firebaseSdk.getSessionId()]);
    return {
      'X-App-Id': Config.FIREBASE_APP_ID[Config.STAGE],
      'X-App-Instance-Id': instanceId,
      'X-App-Session-Id': sessionId,
    };
  } catch (error) {
    Logger.sentry.captureException(error);
    return null;
  }
}

export async function logCampaignDetails(details: CampaignDetails) {
  if (staysHere(() => Logger.json('logCampaignDetails', details))) return;
  const present = CAMPAIGN_DETAILS.filter((name) => details[name]).map((name) => [name, details[name]]);
  await report(() => firebaseSdk.logEvent('campaign_details', Object.fromEntries(present)));
}

/** Unlike the others, it tells its caller when it fails. */
export const setAnalyticsCollectionEnabled = (isEnabled: boolean) =>
  firebaseSdk.setAnalyticsCollectionEnabled(isEnabled);

// The stores lie below the services and report their events through this.
setEventLogger(logEvent);
