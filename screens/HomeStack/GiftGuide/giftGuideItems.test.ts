import { createGiftGuideItems, GiftGuideItemsType } from './giftGuideItems';

const NAMES = Object.fromEntries(Object.entries(GiftGuideItemsType).map(([name, type]) => [type, name]));

const page = (...titles: string[]) => ({
  giftGuide: { listing: { categories: titles.map((titleEn) => ({ titleEn })) } },
});
const read = (answers: Partial<Parameters<typeof createGiftGuideItems>[0]>) =>
  createGiftGuideItems({ pages: [], hasNextPage: false, isReloading: false, ...answers })
    .slice(2)
    .map((item) =>
      'promotions' in item
        ? item.promotions.map(({ creative_name, creative_slot }) => `${creative_slot} ${creative_name}`).join()
        : NAMES[item.type],
    );

it.each([
  ['two categories', { pages: [page('a', 'b')] }, ['0 a', '1 b']],
  ['vouchers before the third', { pages: [page('a', 'b'), page('c')] }, ['0 a', '1 b', 'Banner', '2 c']],
  ['more to come', { pages: [page('a')], hasNextPage: true }, ['0 a', 'Skeleton']],
  ['nothing that fits', { pages: [page()] }, ['Empty']],
  ['another choice', { pages: [page('a')], isReloading: true }, ['Skeleton', 'Skeleton', 'Skeleton']],
])('lists %s', (_, answers, rows) => {
  expect(read(answers)).toEqual(rows);
});
