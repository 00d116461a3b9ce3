import { gqlClient } from 'core-api';
import { Config } from 'core-config';
import {
  selectorFiltersMap,
  selectorFiltersSortBy,
  useAppsflyerStore,
  useFiltersStore,
  useUserStore,
} from 'core-stores';
import { Logger } from 'core-utils';

import { openShop } from '../../../sample-shop/shopper';
import { linking } from './linking';
import { platformLinks } from './platformLinks';
import { createPrefixLinks } from './prefixes';

const BASE = platformLinks.base;
const web = (path: string) => `https://www.lab.trovana-cz.example/${path}`;

const mockPhone = { open: (_url: string) => {}, initialLink: null as string | null };
jest.mock('./platformLinks', () => ({
  platformLinks: {
    base: 'trovana:///',
    getInitialLink: async () => mockPhone.initialLink,
    onLink: (listener: (url: string) => void) => {
      mockPhone.open = listener;
      return () => undefined;
    },
  },
}));

let shop: Awaited<ReturnType<typeof openShop>>;
beforeAll(async () => {
  shop = await openShop();
  gqlClient.setEndpoint(`${shop.address}/en/graphql/`);
});
afterAll(() => shop.close());

const control = (behaviour: object) =>
  fetch(`${shop.address}/control`, { method: 'POST', body: JSON.stringify(behaviour) });

/** Opens links while the app runs, and gives what arrives. */
async function arrive(...urls: string[]) {
  const arrived: string[] = [];
  const stop = linking.subscribe((url) => arrived.push(url));
  for (const url of urls) mockPhone.open(url);
  for (let wait = 0; wait < 100 && arrived.length === 0; wait += 1) await new Promise((done) => setTimeout(done, 20));
  await new Promise((done) => setTimeout(done, 60));
  stop();
  return arrived;
}

beforeEach(() => {
  mockPhone.initialLink = null;
  useUserStore.setState({ introductionSeen: true, publicShopUrl: `${shop.address}/en/` });
  __services.reset();
});

it('keeps shoppers in the first run, except for a new password, and remembers the affiliate first', async () => {
  useUserStore.setState({ introductionSeen: false });
  const { version } = useAppsflyerStore.getState();
  expect(await arrive(web('category/6000?cjevent=abc&2p_click_token='))).toEqual([`${BASE}onboarding/welcome`]);
  expect(useAppsflyerStore.getState().version).toBe(version + 1);
  const cookies = __services.calls.filter(({ name }) => name.includes('ookie')).map(({ args }) => args[1]);
  expect(cookies).toEqual([
    expect.objectContaining({ name: 'cjeventServer', value: 'abc', version: `${version + 1}` }),
  ]);
  expect(await arrive(web('en/auth/forgot-password/new-password/secret'))).toEqual([
    `${BASE}auth/forgot-password/new-password/secret`,
  ]);
});

it('hands the link’s filters and order to the Home stack', async () => {
  const redirect = {
    link: 'category/5',
    filters: [{ name: 'color', values: [{ name: 'White', type: null, value: '7' }] }],
    orderBy: 'price',
    orderWay: 'asc',
  };
  await control({ operation: 'detectDeeplinkRedirect', data: { detectDeeplinkRedirect: redirect }, times: 1 });
  expect(await arrive(web('anything'))).toEqual([`${BASE}category/5`]);
  const state = useFiltersStore.getState();
  expect(selectorFiltersMap('Home')(state).get('color')?.values).toEqual([expect.objectContaining({ value: '7' })]);
  expect(selectorFiltersSortBy('Home')(state)).toEqual({ orderBy: 'price', orderWay: 'ASC' });
});

it('opens what the server does not know as a page, and home when the server fails', async () => {
  const report = jest.spyOn(Logger.sentry, 'captureMessage').mockImplementation(() => undefined);
  const exception = jest.spyOn(Logger.sentry, 'captureException').mockImplementation(() => undefined);
  await control({ operation: 'detectDeeplinkRedirect', data: { detectDeeplinkRedirect: { link: null } }, times: 1 });
  const page = web('page?token=secret');
  expect(await arrive(page)).toEqual([`${BASE}web/${encodeURIComponent(page)}`]);
  expect(JSON.stringify(report.mock.calls)).not.toContain('secret');
  await control({ operation: 'detectDeeplinkRedirect', errors: [{ message: 'Broken' }], times: 1 });
  expect(await arrive(web('category/6000'))).toEqual([`${BASE}home`]);
  expect(exception).toHaveBeenCalled();
});

it('lets the last of two links win, and its own links through at once', async () => {
  await control({
    operation: 'detectDeeplinkRedirect',
    delay: 300,
    variables: { url: web('category/6100') },
    times: 1,
  });
  expect(await arrive(web('category/6100'), web('category/6200'))).toEqual([`${BASE}category/6200`]);
  expect(await arrive(`${Config.SCHEME}://cart`)).toEqual([`${Config.SCHEME}://cart`]);
  // A web address does not get past the server by naming the app in it.
  expect(await arrive(web(`category/6300?from=${Config.SCHEME}`))).toEqual([`${BASE}category/6300`]);
});

it('starts without waiting for a slow answer, and opens the link when it comes', async () => {
  mockPhone.initialLink = web('category/6000');
  await control({ operation: 'detectDeeplinkRedirect', delay: 3300, times: 1 });
  const arrived: string[] = [];
  const stop = linking.subscribe((url) => arrived.push(url));
  expect(await linking.getInitialURL()).toBeNull();
  await new Promise((done) => setTimeout(done, 600));
  expect(arrived).toEqual([`${BASE}category/6000`]);
  stop();
});

it('answers to the brand’s addresses', () => {
  const live = createPrefixLinks('production');
  expect(live.slice(0, 2)).toEqual(['https://www.trovana-at.example/', 'https://*.trovana-at.example/']);
  expect(live.slice(-2)).toEqual(['https://releases.trovana.example/', 'https://*.releases.trovana.example/']);
  expect(createPrefixLinks('staging')[0]).toBe('https://www.lab.trovana-at.example/');
});
