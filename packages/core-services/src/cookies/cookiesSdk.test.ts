import type { Cookie, CookieJar } from './cookiesSdk.types';
import { createCookie } from './createCookie';

const mockStores: Record<string, Cookie[]> = { webKit: [], foundation: [] };

jest.mock('@preeternal/react-native-cookie-manager', () => ({
  set: async (_address: string, cookie: Cookie, { iosCookieStore = 'foundation' } = {}) =>
    mockStores[iosCookieStore]?.push(cookie),
}));

const { cookieJar } = jest.requireActual<{ cookieJar: CookieJar }>('./cookiesSdk.ts');

it('an iPhone still knows which partner sent the shopper after the app has ended', async () => {
  await cookieJar.set('https://shop.example.com', createCookie('2p_affiliate_id', '42'));
  expect(mockStores.webKit).toHaveLength(1);
  // Only that store is kept, and there only what has an end and no version.
  const kept = mockStores.foundation?.filter(({ expires, version }) => expires && !version);
  expect(kept).toMatchObject([{ name: '2p_affiliate_id', value: '42' }]);
});
