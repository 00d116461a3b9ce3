import { config } from 'core-routes';

import { findValueByKey } from './findValueByKey';
import { analyticsScreensMap } from './screens';

test.each([
  ['Trovana', { screenType: 'homepage', screenUrl: 'home' }],
  ['TrovanaProductDetail', { screenType: 'product', screenUrl: 'product/detail/:productId/:stack' }],
  ['Web', { screenType: 'web_view', screenUrl: 'web/:url' }],
  ['BottomTab', { screenType: 'other', screenUrl: null }],
  ['NotificationsReminder', { screenType: 'onboarding_retry', screenUrl: null }],
  ['OrderSummary', { screenType: 'confirm', screenUrl: null }],
  ['StockAlert', undefined],
])('%s', (route, screen) => {
  expect(analyticsScreensMap[route]).toEqual(screen);
});

test('finds the entry of a route anywhere in the link table', () => {
  expect(findValueByKey(config, 'Club')).toBe('profile/benefits');
  expect(findValueByKey(config, 'BottomTab')).toHaveProperty('initialRouteName', 'Home');
  expect(findValueByKey(config, 'StockAlert')).toBeNull();
});
