/*
 * Checks what reaches the push and social services, by reading the calls recorded in __services
 * after the mappers have run. The two services treat gaps differently: push events leave a missing
 * value out, while social events mostly send an empty text or 0. The recorded calls are cleared
 * before each test, and their order matters because the expectations list them in sequence.
 */
import { Brevo } from 'core-services';

import {
  cartProductToCartUpdate,
  cartProductToMobileAddToCart,
  customerListInputToMobileAddToWishlist,
  initiatedCheckoutToMobileInitiatedCheckout,
  productDetailQueryToViewItem,
  productsBrandToViewCategory,
  reportPurchase,
  suggestedProductToMobileSearch,
  thankYouItemsToPurchaseItemGTM,
  thankYouToMobilePurchase,
  thankYouToPurchaseGTM,
} from '../index';
import { cart, line, thankYou } from './fixtures';

// Jest hoists this above the imports, so modules that load core-config already get the staging
// settings.
jest.mock('core-config', () => jest.requireActual('../../core-services/src/stagingConfig').default);

/** The push service gets each event with the customer whose it is. */
const sent = () => __services.calls.map(({ name, args }) => (name === 'push.trackEvent' ? args.slice(1) : args));

// Push events carry the customer as their first argument, which sent() cuts off before comparing.
beforeAll(() => Brevo.setUserId('anna@example.com'));
beforeEach(() => __services.reset());

it('an order that is confirmed twice was bought once', async () => {
  // Both calls start before either is awaited. The first notes the order id before its own first
  // await, so the second finds it and stops. That note lasts as long as the module, so another
  // test in this file could not report order o1 this way again.
  await Promise.all([reportPurchase(thankYou), reportPurchase(thankYou)]);
  expect(sent().filter(([name]) => name === 'purchase_GTM')).toHaveLength(1);
});

describe('push service: what is missing stays out', () => {
  test('a purchase, then each of its lines', async () => {
    await thankYouToPurchaseGTM(thankYou);
    await thankYouItemsToPurchaseItemGTM(290, 240, thankYou.thankYou?.order?.items, 'o1');
    const [purchase, ...lines] = sent();
    // The strict comparison also fails on keys that hold undefined, which proves that missing
    // values are really gone. The two lines have quantities 2 and none, so int_items_count is 2 +
    // 0.
    expect(purchase).toStrictEqual([
      'purchase_GTM',
      {
        float_discount: 2,
        float_items: 2,
        float_shipping_price_without_tax: 5,
        float_total_price: 290,
        float_total_price_without_tax: 240,
        float_total_price_without_tax_shipping: 5,
        int_items_count: 2,
        string_currency: 'EUR',
        string_payment_method: 'card',
        string_purchase_id: 'o1',
        string_shipping_address_city: 'Berlin',
        string_shipping_address_country: 'Deutschland',
        string_coupon_code: 'SPRING10',
        string_coupon_name: 'Spring',
      },
    ]);
    // The total of 290 belongs to the whole order, although it appears on a single line.
    expect(lines).toEqual([
      [
        'purchase_item_GTM',
        expect.objectContaining({ int_quantity: 2, string_item_size: '42', float_total_price: 290 }),
      ],
      ['purchase_item_GTM', expect.objectContaining({ string_item_id: '15', string_purchase_id: 'o1' })],
    ]);
  });

  // Without a total the lines are counted as 2 + 1 = 3, because a line with no quantity is one
  // piece in a cart. A total of 0 is taken as given.
  test.each([
    [undefined, 3],
    [0, 0],
  ])('a cart update with the total %s counts %s pieces', async (total, expected) => {
    await cartProductToCartUpdate(1, line, cart, 'add', total);
    expect(sent()).toEqual([
      [
        'cart_update',
        expect.objectContaining({ int_item_quantity: 1, int_total_quantity: expected, string_action: 'add' }),
      ],
    ]);
  });

  test('views of a product without categories, and of a brand on its first page', async () => {
    await productDetailQueryToViewItem({ products: { detail: { product: { id: '12', hierarchy: [] } } } });
    // The second page has no products and must not disturb the title from the first.
    await productsBrandToViewCategory('7')({
      pages: [{ products: { listings: { brand: { title: 'Kerrin' } } } }, { products: null }],
    });
    expect(sent()).toStrictEqual([
      ['view_item', { string_item_id: '12' }],
      ['view_category', { string_category_id: '7', string_category_name: 'Kerrin' }],
    ]);
  });
});

test('social service: what is missing is an empty text or 0', () => {
  thankYouToMobilePurchase(thankYou);
  thankYouToMobilePurchase({});
  cartProductToMobileAddToCart('e1', line);
  customerListInputToMobileAddToWishlist({ productId: '12' });
  initiatedCheckoutToMobileInitiatedCheckout({ ids: ['12', '15'] });
  // Fourteen suggestions go in and the search event below names the first ten.
  const products = Array.from({ length: 14 }, (_, index) => ({ id: String(index) }));
  suggestedProductToMobileSearch('run')({ products: { listings: { suggest: { products } } } });

  // Purchase ids join product and size with an underscore, so the shoe without a size ends as
  // '15_'. The cart event uses the id alone, and its value is 80, the price of one piece, although
  // the line holds two.
  expect(sent()).toEqual([
    [
      240,
      'EUR',
      {
        content_category: 'Turnschuhe,Turnschuhe',
        content_ids: '12_42,15_',
        content_name: 'Runner Low,Runner Low',
        content_type: 'product',
        currency: 'EUR',
        eventID: 'e1',
        value: 240,
      },
    ],
    [
      0,
      '',
      expect.objectContaining({ content_category: '', content_ids: '', content_name: '', eventID: '', value: 0 }),
    ],
    [
      'fb_mobile_add_to_cart',
      {
        content_category: 'Turnschuhe',
        content_ids: '12',
        content_name: 'Runner Low',
        content_type: 'product_group',
        currency: 'EUR',
        eventID: 'e1',
        value: 80,
      },
    ],
    ['fb_mobile_add_to_wishlist', { content_ids: '12', content_type: 'product_group' }],
    [
      'fb_mobile_initiated_checkout',
      { content_ids: '12,15', content_name: '', content_type: 'product_group', currency: '', value: 0 },
    ],
    ['fb_mobile_search', { content_ids: '0,1,2,3,4,5,6,7,8,9', content_type: 'product_group', search_string: 'run' }],
  ]);
});
