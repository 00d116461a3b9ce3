/*
 * Checks listings, filters, orders, searches and campaigns from the outside: a shop is opened
 * once, and the tests put the app's own documents to it. Each question comes from a new `Shopper`,
 * so the tests share the shop but no shopper. Several compare two answers with each other, such as
 * a count with the total it leads to. The ids, names and fixed totals depend on the shop's sample
 * data and change with it.
 */
import {
  type ProductFilterInput,
  type ProductListingDataFragment,
  type ProductListingInput,
  ProductsBrandDocument,
  type ProductsBrandQuery,
  ProductsListingDocument,
  type ProductsListingQuery,
  SearchDocument,
  type SearchQuery,
  SuggestDocument,
  type SuggestQuery,
} from 'core-api';

import { openShop, Shopper } from '../shopper';

let shop: Awaited<ReturnType<typeof openShop>>;
beforeAll(async () => {
  shop = await openShop();
});
afterAll(() => shop.close());

function ask<Answer>(document: string, variables: Record<string, unknown>, code = 'en-uk') {
  return new Shopper(shop.address, code).ask<Answer>(document, variables);
}

async function list(categoryId: string, input: ProductListingInput = {}, code?: string) {
  const answer = await ask<ProductsListingQuery>(ProductsListingDocument, { categoryId, input }, code);
  const listing = answer.products?.listings?.category;
  // A wrong id fails here with its name, not later in a puzzling comparison.
  if (!listing) throw new Error(`There is no listing ${categoryId}`);
  return listing;
}

/**
 * Follows `nextPage` from page 1 until there is none and keeps repeated ids, which the sale test
 * needs. `total` is what the last page said.
 */
async function pages(categoryId: string) {
  const ids: (string | null | undefined)[] = [];
  let total: number | null | undefined;
  for (let page: number | null | undefined = 1; page; ) {
    const listing: ProductListingDataFragment = await list(categoryId, { page });
    ids.push(...(listing.items ?? []).map(({ id }) => id));
    total = listing.total;
    page = listing.nextPage;
  }
  return { ids, total };
}

const filterOf = (listing: ProductListingDataFragment, type: string) =>
  listing.filters?.find((filter) => filter.type === type);

test('the pages of a listing hold each product, and in the sale one stands on two pages', async () => {
  const shoes = await pages('6100');
  expect(shoes.ids).toHaveLength(shoes.total ?? 0);
  expect(new Set(shoes.ids).size).toBe(shoes.total);

  // A later page of the sale starts with the last product of the page before. With 24 to a page,
  // 30 products give 24 ids and then 7, so 31 ids for a total of 30; the set brings them back to
  // 30.
  const sale = await pages('6900');
  expect(sale.ids.length).toBeGreaterThan(sale.total ?? 0);
  expect(new Set(sale.ids).size).toBe(sale.total);
});

test('each count tells how many products its value leaves', async () => {
  const all = await list('6100');
  const choices: (ProductFilterInput & { count?: number | null })[] = [
    'manufacturer',
    'color',
    'material',
    'features',
  ].flatMap((type) =>
    (filterOf(all, type)?.items ?? [])
      .slice(0, 3)
      .map(({ id, count }) => ({ type, values: [{ value: id ?? '' }], count })),
  );
  const sizes = filterOf(all, 'size')?.collections?.flatMap(({ items }) => items?.slice(4, 6) ?? []) ?? [];
  // A size needs its system and type beside the value, or the same number in another system would
  // be let in too and the total could exceed the count.
  for (const { id, count } of sizes)
    choices.push({ type: 'size', values: [{ name: id?.name, type: id?.type, value: id?.value ?? '' }], count });
  // The four filters above give 12 choices at most, so more than 12 proves that sizes are among
  // them and that the loop below has something to check.
  expect(choices.length).toBeGreaterThan(12);
  for (const { type, values, count } of choices)
    expect((await list('6100', { filters: [{ type, values }] })).total).toBe(count);
});

test('values of one filter add up, filters narrow each other, and choices stay marked when nothing is left', async () => {
  const white = { type: 'color', values: [{ value: 'white' }] };
  const both = { type: 'color', values: [{ value: 'white' }, { value: 'black' }] };
  const [one, two] = [await list('6100', { filters: [white] }), await list('6100', { filters: [both] })];
  const black = filterOf(one, 'color')?.items?.find(({ id }) => id === 'black');
  // Holds because a product has one colour and the count of black leaves the colour filter out. If
  // 10 are white and 7 black, the white listing still offers black with 7, and both together give
  // 17.
  expect(two.total).toBe((one.total ?? 0) + (black?.count ?? 0));

  const nothing = await list('6100', { filters: [white, { type: 'manufacturer', values: [{ value: '121' }] }] });
  expect(nothing.total).toBe(0);
  const marked = nothing.filters?.flatMap(({ items }) => items ?? []).filter(({ selected }) => selected);
  // The order is that of the filters, brand before colour, not that of the input, where white came
  // first.
  expect(marked?.map(({ id }) => id)).toEqual(['121', 'white']);
});

test('a price band keeps the limits of the listing and names the band', async () => {
  const band = [
    { name: 'min_price', value: '50' },
    { name: 'max_price', value: '100' },
  ];
  const all = await list('6100', {}, 'de');
  const some = await list(
    '6100',
    { filters: [{ type: 'price', values: band }], orderBy: 'price', orderWay: 'DESC' },
    'de',
  );
  const prices = some.items?.map(({ productPrice }) => productPrice?.price?.amount ?? 0) ?? [];
  expect(Math.max(...prices)).toBeLessThanOrEqual(100);
  expect(prices).toEqual([...prices].sort((one, other) => other - one));
  // The first two items are the limits, which the band must not move. The shopper's own follow,
  // the maximum first although the minimum was sent first.
  const [highest, lowest, ...chosen] = filterOf(some, 'price')?.items ?? [];
  expect([highest?.value, lowest?.value]).toEqual(filterOf(all, 'price')?.items?.map(({ value }) => value));
  expect(chosen.map(({ value, selected }) => [value, selected])).toEqual([
    ['100', true],
    ['50', true],
  ]);
});

test('a small brand has five products and two campaigns', async () => {
  const answer = await ask<ProductsBrandQuery>(ProductsBrandDocument, { brandId: '124', input: {} });
  expect(answer.products?.listings?.brand?.total).toBe(5);
  expect(answer.campaigns?.listingMiddle).toHaveLength(2);
});

const search = async (query: string, code?: string) =>
  (await ask<SearchQuery>(SearchDocument, { query }, code)).products?.listings?.search;

test('a search finds products in the words of the country, or leads to what the shopper means', async () => {
  expect(await search('černé boty', 'cs')).toMatchObject({ __typename: 'ProductListing', title: 'černé boty' });
  // The same words must find something without accents: "cerne" is cut to "cern", which begins
  // "cerna", while "boty" with its four letters stays whole.
  expect(await search('cerne boty', 'cs')).toMatchObject({
    total: expect.any(Number),
    items: expect.arrayContaining([expect.anything()]),
  });
  expect(await search('no such thing')).toMatchObject({ __typename: 'ProductListing', total: 0, items: [] });
  expect(await search('White sneakers')).toMatchObject({
    __typename: 'Redirect',
    deeplink: { link: 'category/6101', filters: [{ name: 'color', values: [{ value: 'white' }] }] },
  });
  // A page of the website has no screen in the app, so there is a `url` but no `deeplink`.
  expect(await search('returns')).toMatchObject({ url: `${shop.address}/en-uk/page/returns`, deeplink: null });
});

test('campaigns, suggestions and searches lead to filtered listings, and to pages of the website', async () => {
  const campaignOf = async (categoryId: string) =>
    (await ask<ProductsListingQuery>(ProductsListingDocument, { categoryId, input: {} })).campaigns?.listingMiddle?.[0]
      ?.button?.action;
  // Names just the fields that matter: `toMatchObject` lets others pass, such as the empty name
  // and type of a value.
  const filtered = (link: string, name: string, value: string) => ({ link, filters: [{ name, values: [{ value }] }] });
  expect((await campaignOf('6202'))?.deeplink).toMatchObject({
    ...filtered('category/6900', 'category', '6202'),
    orderBy: 'sale',
  });
  expect(await campaignOf('6300')).toEqual({ url: `${shop.address}/en-uk/page/wrapping`, deeplink: null });
  const { products } = await ask<SuggestQuery>(SuggestDocument, { query: 'velmora' });
  expect(products?.listings?.suggest?.brands?.[0]?.deeplink).toMatchObject(filtered('brand/105', 'features', 'new'));
  expect(await search('Halvrik sale')).toMatchObject({ deeplink: filtered('brand/101', 'features', 'sale') });
});

test('suggestions follow the typed letters', async () => {
  const answer = await ask<SuggestQuery>(SuggestDocument, { query: 'hal' });
  const { brands, products, releases } = answer.products?.listings?.suggest ?? {};
  // The whole list is compared, so a second brand suggested for "hal" fails the test.
  expect(brands?.map(({ name }) => name)).toEqual(['Halvrik']);
  expect(products?.[0]?.fullName).toMatch(/^Halvrik/);
  expect(releases?.length).toBeGreaterThan(0);
});
