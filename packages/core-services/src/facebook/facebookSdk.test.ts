import type { FacebookSdk } from './facebookSdk.types';

const mockLog = jest.fn();
jest.mock('./loadFacebook', () => ({
  loadFacebook: () => ({
    AppEventsLogger: {
      logEvent: (name: string) => mockLog(name),
      logPurchase: (_amount: number, currency: string) => mockLog(currency),
    },
  }),
}));

const { facebookSdk } = jest.requireActual<{ facebookSdk: FacebookSdk }>('./facebookSdk.ts');

it('reports an order without a price as a plain event: its missing currency would end the app', () => {
  facebookSdk.logPurchase(240, 'EUR', { content_ids: '12_42' });
  facebookSdk.logPurchase(0, '', { content_ids: '12_42' });
  expect(mockLog.mock.calls).toEqual([['EUR'], ['fb_mobile_purchase']]);
});
