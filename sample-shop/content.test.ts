import {
  AvailableShopsDocument,
  type AvailableShopsQuery,
  CustomerListsListingDocument,
  type CustomerListsListingQuery,
  DetectDeeplinkRedirectDocument,
  type DetectDeeplinkRedirectQuery,
  GiftGuideDocument,
  type GiftGuideQuery,
  HomePageDocument,
  type HomePageQuery,
  LoginUserDocument,
  MenuDocument,
  type MenuQuery,
  NavigationDocument,
  type NavigationQuery,
  OutfitsByMainProductDocument,
  type OutfitsByMainProductQuery,
  OutfitsFitProductDocument,
  type OutfitsFitProductQuery,
  ProductDetailDocument,
  type ProductDetailQuery,
  TrendingDocument,
  type TrendingQuery,
} from 'core-api';

import { findProduct } from './data/catalogue';
import { SAMPLE_PASSWORD } from './data/customers';
import type { House } from './data/types';
import { addressOf, type Target } from './links';
import { outfitsFor, productsFor } from './shelves';
import { openShop, Shopper } from './shopper';

const houses: House[] = ['trovana', 'lumisse'];

let shops: Record<House, Awaited<ReturnType<typeof openShop>>>;
beforeAll(async () => {
  const [trovana, lumisse] = await Promise.all([openShop('trovana'), openShop('lumisse')]);
  shops = { trovana, lumisse };
});
afterAll(() => Promise.all(houses.map((house) => shops[house].close())));

const shopper = (code = 'cs', house: House = 'trovana') => new Shopper(shops[house].address, code);

test.each([
  ['trovana', 'MEN', ['MEN', 'UNISEX']],
  ['trovana', 'WOMEN', ['WOMEN', 'UNISEX']],
  ['trovana', 'KIDS', ['KIDS']],
  ['lumisse', 'WOMEN', ['WOMEN', 'UNISEX']],
] as const)('the home page of %s for %s shows what they may wear', async (house, gender, genders) => {
  const { homepage, campaigns } = await shopper('cs', house).ask<HomePageQuery>(HomePageDocument, { gender });
  const products = homepage?.latestProducts?.map(({ id }) => findProduct(id ?? '')) ?? [];
  expect(products).toHaveLength(10);
  for (const product of products) {
    expect(genders).toContain(product?.gender);
    expect(product?.houses).toContain(house);
  }
  expect(homepage?.categories?.length).toBeGreaterThanOrEqual(6);
  expect(homepage?.brands?.length).toBeGreaterThanOrEqual(5);
  expect(campaigns?.carousel?.length).toBeGreaterThanOrEqual(2);
  expect(campaigns?.square?.length).toBeGreaterThanOrEqual(2);
});

const resolve = async (url: string) =>
  (await shopper().ask<DetectDeeplinkRedirectQuery>(DetectDeeplinkRedirectDocument, { url })).detectDeeplinkRedirect;

test('an address of the website leads to the same screen as the link that it stands beside', async () => {
  const targets: Target[] = [
    {
      to: 'category',
      id: '6101',
      filters: [
        { name: 'size', values: ['42~EU~footwear'] },
        { name: 'price', values: ['50~min_price', '100~max_price'] },
      ],
      order: 'price-desc',
    },
    { to: 'brand', id: '101', filters: [] },
    { to: 'product', id: '101011' },
    { to: 'trending', id: 'prague/sneakers' },
    { to: 'giftGuide', id: 'christmas' },
    { to: 'outfits' },
  ];
  for (const target of targets) {
    const { path, deeplink } = addressOf(target);
    expect(await resolve(`https://shop.example/de/${path}`)).toEqual(deeplink);
  }
  expect(await resolve('https://shop.example/de/page/terms')).toMatchObject({ link: null });
  await expect(resolve('no address')).rejects.toThrow();
});

test.each([
  ['cs-CZ', ['cs']],
  ['nl-BE', ['be-nl']],
  ['en-BE', ['be-nl', 'be-fr']],
  ['sv-SE', ['en']],
  ['ja-JP', []],
  ['', []],
])('a phone set to "%s" is offered %j', async (language, codes) => {
  const { availableShops } = await shopper().ask<AvailableShopsQuery>(AvailableShopsDocument, { language });
  const suggested = availableShops?.filter((entry) => entry.suggested).map(({ shop }) => shop?.url);
  expect(suggested).toEqual(codes.map((code) => `${shops.trovana.address}/${code}/`));
});

test('every entry of the menu leads somewhere, and only customers find their account in the profile', async () => {
  for (const house of houses) {
    const { menu } = await shopper('de', house).ask<MenuQuery>(MenuDocument);
    expect(menu).toHaveLength(house === 'trovana' ? 4 : 3);
    const sections = menu?.flatMap((department) => department.sections ?? []) ?? [];
    const items = sections.flatMap(({ groups }) => groups?.flatMap((group) => group.items ?? []) ?? []);
    for (const { link } of [...sections, ...items]) expect(await resolve(link?.url ?? '')).toEqual(link?.deeplink);
  }
  const alex = shopper();
  const sections = async () =>
    (await alex.ask<NavigationQuery>(NavigationDocument)).navigation?.map(({ type }) => type);
  expect(await sections()).toEqual(['SHOPPING', 'SUPPORT']);
  await alex.ask(LoginUserDocument, { input: { email: 'alex@example.com', password: SAMPLE_PASSWORD } });
  expect(await sections()).toEqual(['ACCOUNT', 'BENEFITS', 'SHOPPING', 'SUPPORT']);
});

test('the gift guide has three pages, and its filters leave what somebody asked for', async () => {
  const ask = async (page: number, selectedFilters: { id: string; type: string }[] = []) => {
    const input = { eventName: 'christmas', page, selectedFilters };
    return (await shopper('de').ask<GiftGuideQuery>(GiftGuideDocument, { input })).giftGuide?.listing;
  };
  expect([(await ask(1))?.nextPage, (await ask(2))?.nextPage, (await ask(3))?.nextPage]).toEqual([2, 3, null]);
  const listing = await ask(1, [
    { id: 'women', type: 'GENDER' },
    { id: '50', type: 'BUDGET' },
  ]);
  const gifts = listing?.categories?.flatMap(({ products }) => products ?? []) ?? [];
  expect(gifts.length).toBeGreaterThan(3);
  for (const { id, price } of gifts) {
    expect(['WOMEN', 'UNISEX']).toContain(findProduct(id ?? '')?.gender);
    expect(price?.price?.amount).toBeLessThanOrEqual(50);
  }
});

test('what has risen in the chart gets the arrow up, and what has fallen the arrow down', async () => {
  const { products } = await shopper().ask<TrendingQuery>(TrendingDocument);
  const chart = products?.trending?.products ?? [];
  const moved = chart.flatMap(({ position, previousPosition, streakDays }) =>
    previousPosition && position ? [[position - previousPosition, previousPosition - (streakDays ?? 0)]] : [],
  );
  expect(new Set(moved.map(([, arrow = 0]) => Math.sign(arrow)))).toEqual(new Set([0, -1, 1]));
  for (const [move = 0, arrow = 0] of moved) expect(Math.sign(move)).toBe(Math.sign(arrow));
  expect(moved.length).toBeLessThan(chart.length);
});

test('Lumisse’s lists hold what it sells', async () => {
  const { customerLists } = await shopper('cs', 'lumisse').ask<CustomerListsListingQuery>(
    CustomerListsListingDocument,
    { input: {} },
  );
  const listed = customerLists?.listing?.items?.flatMap(({ productIds }) => productIds ?? []) ?? [];
  expect(listed.length).toBeGreaterThan(50);
  for (const id of listed) expect(findProduct(id)?.houses).toContain('lumisse');
});

test.each(houses)('%s has something to wear with every product', async (house) => {
  const guest = shopper('cs', house);
  const mains = outfitsFor(house).map(({ pieces }) => pieces[0]?.productId ?? '');
  const ids = [...mains.slice(0, 5), ...productsFor(house).map(({ id }) => id)].slice(0, 25);
  for (const id of ids) {
    const { products } = await guest.ask<ProductDetailQuery>(ProductDetailDocument, { id });
    const hasOutfit = products?.detail?.hasOutfit;
    expect(hasOutfit).toBe(mains.includes(id));
    const pieces = hasOutfit
      ? (await guest.ask<OutfitsByMainProductQuery>(OutfitsByMainProductDocument, { productId: id })).outfits
          ?.byMainProduct?.products
      : (await guest.ask<OutfitsFitProductQuery>(OutfitsFitProductDocument, { id })).outfits?.fitProduct?.products;
    expect(pieces?.length).toBeGreaterThan(0);
    expect(pieces?.map((piece) => piece.id)).not.toContain(id);
  }
});
