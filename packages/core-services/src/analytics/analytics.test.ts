import { Firebase } from '../../index';

jest.mock('core-config', () => jest.requireActual('../stagingConfig').default);

const { Analytics } = Firebase;
const heard = (name: string) => __services.calls.filter((call) => call.name === name).map(({ args }) => args);
const reports = jest.fn();

beforeEach(() => {
  __services.reset();
  reports.mockClear();
  jest.requireActual('core-utils').setCrashReporter({ captureException: reports, captureMessage: reports });
});

test('the next customer inherits neither the id nor the properties of the last one', async () => {
  await Analytics.setUserProperties({ user_id: '42', user_age: '30', user_club: 'vip' });
  await Analytics.setUserProperties({ user_id: null, user_age: null, user_club: 'standard' });
  expect(heard('firebase.setUserId')).toEqual([['42'], [null]]);
  expect(heard('firebase.setUserProperties').at(-1)).toEqual([
    {
      user_age: null,
      user_club: 'standard',
      user_location_status_app: 'disabled',
      user_notific_status_app: 'not_determined',
    },
  ]);
});

test('properties are cut to what the service takes, and go out although the permissions cannot be read', async () => {
  const failure = new Error('no permission service');
  __services.outcomes = {
    'permissions.getNotificationPermission': failure,
    'permissions.getLocationPermission': failure,
    'firebase.setUserId': failure,
  };
  await Analytics.setUserProperties({ user_id: '42', user_address_city: 'L'.repeat(50) });
  expect(heard('firebase.setUserProperties')).toEqual([
    [{ user_address_city: 'L'.repeat(36), user_location_status_app: 'disabled', user_notific_status_app: 'other' }],
  ]);
  expect(reports).toHaveBeenCalledTimes(3);
});

test('a failing event is reported under its name and never reaches the caller', async () => {
  const failure = new Error('offline');
  __services.outcomes['firebase.logEvent'] = failure;
  await expect(Analytics.logEvent('add_to_cart', null)).resolves.toBeUndefined();
  expect(reports).toHaveBeenCalledWith(failure, { tags: { eventName: 'add_to_cart' } });
});

test('the session holds the ids, or is null when one cannot be read', async () => {
  await expect(Analytics.getAnalyticsSession()).resolves.toEqual({
    'X-App-Id': 'trovana-staging',
    'X-App-Instance-Id': 'stand-in-instance',
    'X-App-Session-Id': 1700000000,
  });
  __services.outcomes['firebase.getSessionId'] = new Error('no session');
  await expect(Analytics.getAnalyticsSession()).resolves.toBeNull();
  expect(reports).toHaveBeenCalledTimes(1);
});

test('campaign details leave out what is missing and what the service does not know', async () => {
  await Analytics.logCampaignDetails({ campaign: 'spring', source: 'news', term: undefined, ...{ campaign_id: '7' } });
  expect(heard('firebase.logEvent')).toEqual([['campaign_details', { campaign: 'spring', source: 'news' }]]);
});
