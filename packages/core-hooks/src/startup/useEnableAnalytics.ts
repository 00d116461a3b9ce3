import { Facebook, Firebase } from 'core-services';
import { useAppsflyerStore, useUserStore } from 'core-stores';
import { Logger } from 'core-utils';
import { useEffect } from 'react';

import { useSetAnalyticsSession } from '../session/useSetAnalyticsSession';

const log = Logger.tag('Analytics');

/** The longest text that the analytics service takes. */
const LONGEST = 40;

/** An install without a campaign fails the check, which is all that a shopper who found the shop alone leaves here. */
async function trackCampaign() {
  const { params } = useAppsflyerStore.getState();
  try {
    const details = {
      aclid: params?.pid ?? undefined,
      campaign: params?.campaign ?? undefined,
      campaign_id: params?.deep_link_sub9 ?? undefined,
      content: params?.deep_link_sub2 ?? undefined,
      medium: params?.deep_link_sub1 ?? undefined,
      source: params?.pid ?? undefined,
      term: params?.deep_link_sub3 ?? undefined,
    };
    const { campaign, medium, source } = details;
    if (!campaign || !medium || !source) throw new Error('The install has no campaign');
    const isFitting = (text?: unknown) => text === undefined || (typeof text === 'string' && text.length <= LONGEST);
    if (!Object.values(details).every(isFitting)) throw new Error("The campaign's texts are too long");
    await Firebase.Analytics.logCampaignDetails({ ...details, campaign, medium, source });
    log('Campaign details tracked', details);
  } catch (error) {
    Logger.warn('Failed to track campaign details', error);
  }
}

async function enableTracking() {
  try {
    await Promise.all([
      Facebook.setAdvertiserTrackingEnabled(),
      Firebase.Analytics.setAnalyticsCollectionEnabled(true),
    ]);
    log('Tracking analytics enabled');
  } catch (error) {
    Logger.sentry.captureException(error);
    return;
  }
  await trackCampaign();
}

/** Switches tracking on, and ties the web pages of each chosen shop to it. Once, for the life of the app. */
export function useEnableAnalytics() {
  const publicShopUrl = useUserStore.use.publicShopUrl();
  const setAnalyticsSession = useSetAnalyticsSession();

  useEffect(() => {
    void enableTracking();
  }, []);

  useEffect(() => {
    if (!publicShopUrl) return;
    setAnalyticsSession()
      .then(() => log('Session tracking enabled'))
      .catch(Logger.sentry.captureException);
  }, [publicShopUrl, setAnalyticsSession]);
}
