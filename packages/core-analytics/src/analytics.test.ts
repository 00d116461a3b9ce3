/*
 * Checks the mappers that turn carts, orders, products, customers, screens and promotions into
 * analytics parameters. The tests call them directly and compare what they return, so no event is
 * sent here. Several mappers read currency or site from the user store at the moment of the call,
 * which is why the store is filled before each test. Much of the checking is about gaps: some keys
 * must be null when data is missing, while others must not exist at all.
 */
import { useUserStore } from 'core-stores';

import {
  addCartToAddToCartParams,
  cartToOrderParams,
  createPromotion,
  customerToUserProperties,
  productDetailToViewItemParams,
  productToWatchdogSubscribeParams,
  screeViewParams,
  thanYouToPurchaseParams,
} from '../index';
import { cart, line, thankYou } from './fixtures';

// Mappers read the store when called, so this must run first: site becomes the affiliation of an
// order, and currency lands in screens and promotions.
beforeEach(() => useUserStore.setState({ currency: 'EUR', language: 'de', site: 'de' }));

test('a line in the cart', () => {
  // The price is 80, the unit price without tax, not the 96 with tax. The hierarchy has two
  // levels, so categories 3 to 5 are null, and the badge without a value is dropped from the
  // labels.
  expect(addCartToAddToCartParams(cart, line)).toEqual({
    cart_id: 'c1',
    currency: 'EUR',
    items: [
      {
        item_id: '12',
        item_name: 'Runner Low white',
        item_group_name: 'Runner Low',
        item_brand: 'Kerrin',
        item_category: 'Shoes',
        item_category2: 'Sneakers',
        item_category3: null,
        item_category4: null,
        item_category5: null,
        item_variant: 'white',
        item_sku: 'KR-12',
        item_labels: ['NEW'],
        item_discount_rate: 0.2,
        price: 80,
        currency: 'EUR',
        quantity: 2,
        availability_online: 'yes',
        double_discount: false,
        in_app_only: false,
        size: '42',
        double_discount_rate: null,
        item_size_availability: null,
        item_size_availability_score: null,
        warehouse_stock: null,
      },
    ],
  });
  // Without a line the list itself is null, not empty and not a list with a blank item.
  expect(addCartToAddToCartParams(cart, null).items).toBeNull();
});

test('what an answer lacks is null, and the item is still there', () => {
  const { items } = productDetailToViewItemParams({});
  expect(items).toEqual([
    expect.objectContaining({ item_id: null, quantity: 1, availability_online: 'no', double_discount: false }),
  ]);
  // Only cart lines carry a size; an item from a product page has no such key.
  expect(items[0]).not.toHaveProperty('size');
  expect(cartToOrderParams({ items: [{}] }).items).toEqual([expect.objectContaining({ quantity: 0 })]);
});

const voucher = { type: 'VOUCHER', code: 'SPRING10', name: 'Spring' };
const coupon = { type: 'COUPON', code: 'CLUB5', name: 'Club' };

// The voucher comes before the coupon although the input has them the other way round. An empty
// code is skipped while its name still counts. An empty list gives null, and a null list gives no
// keys, which toEqual accepts as undefined.
test.each([
  [[coupon, voucher], { coupon: 'SPRING10|CLUB5', sale: 'Spring|Club' }],
  [[coupon], { coupon: 'CLUB5', sale: 'Club' }],
  [[{ ...coupon, code: '' }], { coupon: null, sale: 'Club' }],
  [[], { coupon: null, sale: null }],
  [null, {}],
])('vouchers %j', (vouchers, expected) => {
  const { coupon, sale } = cartToOrderParams({ vouchers });
  expect({ coupon, sale }).toEqual(expected);
});

test('an order reports its figures, and only the choices that were made', () => {
  expect(cartToOrderParams(cart)).toMatchObject({ affiliation: 'de', tax: 21, value: 160, shipping_type: 'Post' });
  // The carrier in the cart has a name but no id, so the key is left out instead of being null.
  expect(cartToOrderParams(cart)).not.toHaveProperty('shipping_id');
  expect(cartToOrderParams(cart)).not.toHaveProperty('payment_type');
  expect(thanYouToPurchaseParams(thankYou)).toMatchObject({
    transaction_id: 'o1',
    currency: 'EUR',
    value: 240,
    shipping_address_country_code: 'DE',
    payment_type: 'card',
  });
});

test('a customer without orders is told apart from no customer', () => {
  const nobody = customerToUserProperties();
  expect(nobody.user_club).toBe('standard');
  // The club is the one property that has a value without a customer.
  expect(Object.values(nobody).filter((value) => value !== null)).toEqual(['standard']);
  // Zero orders must become the text '0', because null is kept for an unknown number.
  expect(customerToUserProperties({ loyalty: { status: 'VIP' }, age: 30 }, { orders: 0, revenue: 10.5 })).toMatchObject(
    {
      user_club: 'vip',
      user_age: '30',
      user_orders: '0',
      user_revenue_local: '10.5',
    },
  );
});

test('screens, promotions and stock alerts', () => {
  expect(screeViewParams({ screenKey: 'k', screenName: 'TrovanaProductDetail', screenUrl: 'u' })).toMatchObject({
    currency: 'EUR',
    device: 'mobile',
    environment: 'development',
    screen_id: 'k',
    screen_type: 'product',
    site: 'de',
  });
  expect(screeViewParams({ screenKey: 'k', screenName: 'StockAlert' })).toMatchObject({
    screen_type: null,
    screen_url: null,
  });
  // Slot 0 is a real position and must not turn into null.
  expect(createPromotion({ creative_name: 'Brands', creative_slot: 0 }, 'homepageBrands')).toEqual({
    creative_name: 'Brands',
    creative_slot: 0,
    currency: 'EUR',
    promotion_name: 'homepage / brands',
  });
  // The const assertion keeps 'yes' and 'no' as literal types; widened to string they would not
  // fit the form's type.
  const form = { email: 'yes', phone: 'no', variantId: '7', size: '42' } as const;
  expect(productToWatchdogSubscribeParams(line.product, { color: { name: 'white' } }, form)).toMatchObject({
    watchdog_email: 'yes',
    watchdog_phone: 'no',
    watchdog_product_color: 'white',
    watchdog_product_size: '42',
    watchdog_product_variant_id: '7',
  });
});
