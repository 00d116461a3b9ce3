import type { CampaignDataFragment, ProductDataFragment } from 'core-api';

import { SectionBuilder } from './sectionBuilder';

const create = SectionBuilder.create;

const campaign = (id: string, title: string | null = id): CampaignDataFragment => ({
  id,
  name: `${id} campaign`,
  image: { mobile: `${id}.jpg`, mobileApp: `${id}-app.jpg` },
  text: { title },
  button: { action: { url: `https://shop.example/${id}` } },
});

const money = { amount: 80, currency: 'EUR' };
const product = (id: string, name: string | null = id): ProductDataFragment => ({
  id,
  name,
  fullName: `Halvrik ${id}`,
  price: { price: money, retailPrice: money, sale: { discountWithoutTax: money, percentage: 0 } },
  images: { cover: [{ medium: `${id}.jpg` }] },
});

it('shows only sections that have something, in the order of the calls', () => {
  const sections = create()
    .buildCarousel(null)
    .buildPersonalPickups([])
    .buildGiftGuide([{ name: 'untitled' }, { name: 'christmas', title: 'Christmas' }, { name: null, title: 'Easter' }])
    .buildScratchCard(null)
    .buildShopByCategory([])
    .buildOutfits()
    .buildSeenProducts([product('Low')])
    .buildBanners(undefined)
    .buildPersonalPickups([{ id: '7' }])
    .build();
  expect(sections.map(({ promotionsId, promotions }) => [promotionsId, promotions])).toEqual([
    ['GiftGuide', [{ creative_name: 'christmas', creative_slot: 0 }]],
    ['GiftGuide', [{ creative_slot: 1 }]],
    ['Outfits', []],
    ['LastSeenProducts', [{ creative_name: 'Low', creative_slot: 0 }]],
    ['PersonalPickups', []],
  ]);
});

it('counts the banners that can be shown', () => {
  const sections = create()
    .buildBanners([campaign('sale'), campaign('broken', null), campaign('club')])
    .build();
  expect(sections).toMatchObject([
    { data: { index: 0, title: 'sale', image: 'sale.jpg' }, promotions: [{ creative_name: 'sale campaign' }] },
    { data: { index: 1, title: 'club' }, promotions: [{ creative_slot: 1 }] },
  ]);
});

it('pairs the brands, and reports the first four pairs', () => {
  const brands = Array.from({ length: 9 }, (_, index) => ({
    id: `${index}`,
    image: 'logo.svg',
    slug: `brand-n${index}`,
  }));
  const [section] = create().buildShopByBrand(brands).build();
  expect(section).toMatchObject({ data: [{}, {}, {}, {}, [{ id: '8', title: 'brandN8' }]] });
  expect(section?.promotions.map(({ creative_slot }) => creative_slot)).toEqual([0, 0, 1, 1, 2, 2, 3, 3]);
});

it('reports the first two products and the first release', () => {
  const [arrivals, releases, nameless] = create()
    .buildNewArrivals([{ id: 'broken' }, product('Low', null), product('High'), product('Mid')])
    .buildReleases([
      { id: '1', title: 'Glacier' },
      { id: '2', title: 'Ink' },
    ])
    .buildReleases([{ id: '1' }])
    .build();
  expect(arrivals).toMatchObject({ data: { length: 3 } });
  expect(arrivals?.promotions).toEqual([
    { creative_name: '', creative_slot: 0 },
    { creative_name: 'High', creative_slot: 1 },
  ]);
  expect(releases?.promotions).toEqual([{ creative_name: 'Glacier', creative_slot: 0, item_id: '1' }]);
  expect(nameless?.promotions).toEqual([]);
});
