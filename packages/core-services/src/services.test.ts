import { Config } from 'core-config';
import { Logger } from 'core-utils';

import { AppsFlyer, Brevo, Datadog, Facebook, Google, Sentry, SocialSignIn } from '../index';

jest.mock('core-config', () => jest.requireActual('./stagingConfig').default);

const failure = new Error('broken service');
const names = () => __services.calls.map(({ name }) => name);

beforeEach(() => __services.reset());

describe('crash reporter', () => {
  test('gets reports without secrets', () => {
    Sentry.init();
    Logger.sentry.captureMessage('DeepLink - https://shop.example.com/reset?token=abc', {
      extra: { url: 'https://shop.example.com/reset?token=abc', secureKey: 'k' },
    });
    Sentry.addBreadcrumb({
      category: 'navigation',
      level: 'info',
      message: 'Navigated to ThankYou',
      data: { params: { orderId: '1', secureKey: 'k' } },
    });
    const sent = JSON.stringify(__services.calls.slice(1));
    expect(names()).toEqual(['crash.start', 'crash.captureMessage', 'crash.addBreadcrumb']);
    expect(sent).toContain('DeepLink - shop.example.com');
    expect(sent).not.toMatch(/abc|"k"/);
  });
});

describe('push service', () => {
  test('forgets the customer although the permission cannot be read', async () => {
    __services.outcomes['permissions.getNotificationPermission'] = failure;
    await Brevo.setUserId('a@example.com');
    await Brevo.setUserId();
    expect(__services.calls.filter(({ name }) => name.startsWith('push'))).toMatchObject([
      { name: 'push.identify', args: ['a@example.com', { NOTIFICATION_STATUS: 'other' }] },
      { name: 'push.identify', args: ['a@example.com', { NOTIFICATION_STATUS: 'disabled' }] },
    ]);
  });

  test.each([
    ['granted', {}, true, 'stand-in-push-token'],
    ['refused', { 'push.subscribe': false, 'push.getPushToken': null }, false, null],
    ['failing', { 'push.subscribe': failure, 'push.getPushToken': failure }, null, null],
  ])('subscription when push messages are %s', async (_outcome, outcomes, isSubscribed, token) => {
    __services.outcomes = outcomes;
    expect(await Brevo.subscribeToNotifications()).toBe(isSubscribed);
    expect(await Brevo.getPushToken()).toBe(token);
  });
});

test.each([
  ['fb_mobile_purchase', { value: 0, currency: 'EUR' }, [0, 'EUR', { value: 0, currency: 'EUR' }]],
  ['fb_mobile_purchase', undefined, ['fb_mobile_purchase', undefined]],
  ['fb_mobile_search', { value: 1 }, ['fb_mobile_search', { value: 1 }]],
])('social event %s with %j', (name, parameters, args) => {
  Facebook.logEvent(name, parameters);
  expect(__services.calls).toEqual([{ name: args.length === 3 ? 'facebook.logPurchase' : 'facebook.logEvent', args }]);
});

test('monitoring learns the customer who signed in before it was switched on', async () => {
  await Datadog.setUser({ id: '42', email: 'a@example.com' });
  expect(names()).toEqual([]);
  await Datadog.start(Datadog.init());
  await Datadog.setUser({});
  expect(__services.calls.filter(({ name }) => name === 'monitoring.setUser')).toEqual([
    { name: 'monitoring.setUser', args: [{ id: '42', email: 'a@example.com' }] },
    { name: 'monitoring.setUser', args: [null] },
  ]);
});

test('attribution hands on installs and links under one name of their source', async () => {
  const setParams = jest.fn();
  AppsFlyer.onInstallConversionData(setParams);
  const [listener] = __services.calls[0]?.args ?? [];
  if (typeof listener === 'function') listener({ media_source: 'news', campaign: 'spring' });
  expect(setParams).toHaveBeenCalledWith(expect.objectContaining({ pid: 'news', campaign: 'spring' }));
});

test('a broken service never stops the start', async () => {
  __services.outcomes = {
    'attribution.onLink': failure,
    'attribution.start': failure,
    'crash.start': failure,
    'facebook.initialize': failure,
    'monitoring.setUser': failure,
    'signIn.setUpGoogle': failure,
  };
  Sentry.init();
  Google.init();
  Facebook.initializeSDK();
  AppsFlyer.deepLinkListener(jest.fn());
  await AppsFlyer.initAppsFlyer();
  await Datadog.setUser({ id: '42' });
  expect(names().filter((name) => name === 'crash.captureException')).toHaveLength(5);
});

test('a picked address prediction leads to its city and postcode', async () => {
  const query = { key: Config.GOOGLE_AUTOCOMPLETE_API_KEY, components: 'country:cz', language: 'at' };
  const { predictions } = await Google.search({ query, term: 'Dlouhá 12' });
  expect(__services.calls.at(-1)?.args).toMatchObject([{ input: 'Dlouhá 12', language: 'de' }]);
  expect(predictions[0]?.description).toBe('Dlouhá 12, Praha');
  const { result } = await Google.searchDetails({ query, placeid: predictions[0]?.place_id ?? '' });
  expect(result?.address_components?.map(({ long_name }) => long_name)).toEqual(['Dlouhá 12', 'Praha', '110 00']);
});

test.each([
  ['Google', SocialSignIn.google],
  ['Facebook', SocialSignIn.facebook],
])('%s asks for the account again, also when the last one cannot be forgotten', async (name, signIn) => {
  const steps = [`signIn.forget${name}Account`, `signIn.signInWith${name}`] as const;
  __services.outcomes = { [steps[0]]: failure, [steps[1]]: { status: 'cancelled' } };
  await expect(signIn()).resolves.toEqual({ status: 'cancelled' });
  expect(names().filter((call) => call.startsWith('signIn'))).toEqual(steps);
});
