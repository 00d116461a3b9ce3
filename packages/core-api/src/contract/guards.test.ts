import {
  isCampaign,
  isCartWarnings,
  isOutfitProduct,
  isPaymentStatus,
  isProduct,
  isProductFilter,
  isProductFilterCollectionItem,
  isProductListItem,
  isProductPropertyGroup,
  isTrendingProduct,
} from './guards';

const money = { amount: 0, currency: 'EUR' };
const prices = { price: money, retailPrice: money, sale: { discountWithoutTax: money, percentage: 0 } };
const image = { small: 'small.png', medium: 'medium.png', large: 'large.png' };
const product = { id: '1', fullName: 'Runner', price: prices, images: { cover: [image] } };
const listItem = { id: '1', fullName: 'Runner', productPrice: prices, images: {} };
const outfitProduct = { id: '1', image: 'a.png', url: '/outfit', similar: false, product };
const link = { url: '/p', title: 'Runner', deeplink: { link: 'product/1' } };
const trending = { id: '1', title: 'Runner', colorway: 'White', position: 1, link, image };
const propertyGroup = { name: 'Care', properties: [{ id: '1', label: 'Wash', items: [{ id: '1', value: '30°' }] }] };

it.each([
  ['a free product that is not on sale', isProduct, product],
  ['a listing card', isProductListItem, listItem],
  ['an outfit product', isOutfitProduct, outfitProduct],
  ['a trending product', isTrendingProduct, trending],
  ['a property group', isProductPropertyGroup, propertyGroup],
  ['a filter without collections', isProductFilter, { name: 'Size', type: 'size', items: [], collections: null }],
  ['a filter value without a name', isProductFilterCollectionItem, { id: null, name: null }],
  ['an empty list of warnings', isCartWarnings, []],
  ['a payment status', isPaymentStatus, { __typename: 'PaymentStatus' }],
])('accepts %s', (_, passes, value) => {
  expect(passes(value)).toBe(true);
});

it.each([
  ['a product without a sale', isProduct, { ...product, price: { ...prices, sale: null } }],
  ['a product without a cover picture', isProduct, { ...product, images: { cover: [] } }],
  ['a listing card without a sale', isProductListItem, { ...listItem, productPrice: { ...prices, sale: null } }],
  ['an outfit product that may be similar', isOutfitProduct, { ...outfitProduct, similar: null }],
  ['a trending product with a written position', isTrendingProduct, { ...trending, position: '1' }],
  [
    'a property group with one incomplete property',
    isProductPropertyGroup,
    { ...propertyGroup, properties: [...propertyGroup.properties, { id: '2', label: null, items: [] }] },
  ],
  ['a filter that names no collections', isProductFilter, { name: 'Size', type: 'size', items: [] }],
  ['a campaign without an id', isCampaign, { id: null, image: {}, text: { title: 'Sale' }, button: { action: {} } }],
  ['a warning without a message', isCartWarnings, [{ message: null }]],
  ['no list of warnings', isCartWarnings, null],
  ['a payment answer without a type', isPaymentStatus, { success: true }],
])('refuses %s', (_, passes, value) => {
  expect(passes(value)).toBe(false);
});
