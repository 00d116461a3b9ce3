import { AppsFlyer, Brevo, Datadog, Facebook, Firebase } from '../index';

test('a development build sends nothing, yet grants consent and reads its session', async () => {
  const { Analytics } = Firebase;
  await Analytics.logEvent('view_item', { currency: 'EUR' });
  await Analytics.logScreenView('Home');
  await Analytics.logAppOpen();
  await Analytics.setUserId('42');
  await Analytics.setUserProperty('user_age', '30');
  await Analytics.setUserProperties({ user_id: '42' });
  await Analytics.setDefaultEventParameters({ content_group: 'homepage' });
  await Analytics.logCampaignDetails({ campaign: 'spring' });
  Facebook.logEvent('fb_mobile_purchase', { value: 10, currency: 'EUR' });
  await AppsFlyer.initAppsFlyer();
  await Datadog.start(Datadog.init());
  await expect(Brevo.trackEvent('cart', { float_step: 1 })).resolves.toBeNull();
  await expect(Brevo.isSubscribedToNotifications()).resolves.toBeNull();
  expect(__services.calls).toEqual([]);

  await Analytics.setConsent();
  await Analytics.getAnalyticsSession();
  expect(__services.calls.map(({ name }) => name)).toEqual([
    'firebase.setConsent',
    'firebase.getAppInstanceId',
    'firebase.getSessionId',
  ]);
});
