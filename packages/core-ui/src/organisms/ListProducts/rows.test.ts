import type { CampaignDataFragment, ProductListItemDataFragment } from 'core-api';
import { useUserStore } from 'core-stores';

import { getProductListingInfo, ListProductsCardType, type ListProductsRow, transformListingPages } from './rows';

const money = { amount: 10, currency: 'EUR' };
const productPrice = { price: money, retailPrice: money, sale: { percentage: 0, discountWithoutTax: money } };
const product = (id: number) =>
  ({ id: `${id}`, fullName: `Shoe ${id}`, images: {}, productPrice }) as ProductListItemDataFragment;
const products = (count: number) => Array.from({ length: count }, (_, index) => product(index + 1));
const campaign = (id: string) =>
  ({ id, image: {}, text: { title: id }, button: { action: {} } }) as CampaignDataFragment;

/** "1 2" for two products, "5 …" for one beside a placeholder, "…" for a row of placeholders, or the campaign's id. */
const describeRow = (row: ListProductsRow) => {
  if (row.type === ListProductsCardType.Campaign) return row.id;
  if (row.type === ListProductsCardType.Skeleton2X) return '…';
  if (row.type === ListProductsCardType.Layout1X) return row.item.id;
  return row.items.map((slot) => (slot.type === ListProductsCardType.ProductCard ? slot.id : '…')).join(' ');
};

it.each([
  ['too short for a campaign', [products(4)], [campaign('A')], false, ['1 2', '3 4']],
  [
    'one campaign at most',
    [products(5)],
    [{ ...campaign('X'), button: null }, campaign('A'), campaign('B')],
    false,
    ['1 2', '3 4', 'A', '5'],
  ],
  ['an odd end before the next page', [products(5)], [campaign('A')], true, ['1 2', '3 4', 'A', '5 …', '…', '…']],
  ['an even end before the next page', [products(2)], [], true, ['1 2', '…', '…']],
  ['a product that moved to the next page', [products(3), null, [product(3), product(9)]], null, false, ['1 2', '3 9']],
  ['a product without its price', [[{ ...product(1), productPrice: null }, product(2)]], [], false, ['2']],
  ['nothing yet', [[]], [campaign('A')], true, ['…', '…']],
  ['nothing', undefined, undefined, false, []],
])('%s', (_, pages, campaigns, hasNextPage, rows) => {
  expect(transformListingPages(pages, campaigns, 'Home', hasNextPage).map(describeRow)).toEqual(rows);
});

it('shows women the products in women’s pictures, where there are some', () => {
  const images = { cover: [{ medium: 'all.png' }], coverWoman: [{ medium: 'women.png' }] };
  const items = [
    { ...product(1), images },
    { ...product(2), images: { cover: images.cover, coverWoman: [] } },
  ] as ProductListItemDataFragment[];
  const readImages = () =>
    transformListingPages([items], [], 'Home', false, 'Layout1X').map((row) => 'item' in row && row.item.image);
  expect(readImages()).toEqual(['all.png', 'all.png']);
  useUserStore.getState().setGender('WOMEN');
  expect(readImages()).toEqual(['women.png', 'all.png']);
});

it('keeps only links that lead somewhere', () => {
  const link = { url: 'https://shop.example', title: 'Boots', deeplink: { link: 'category/1' } };
  const sublinks = [link, { ...link, deeplink: null }, { ...link, title: null }];
  expect(getProductListingInfo({ sublinks } as never)).toMatchObject({ sublinks: [link], total: 0 });
});
