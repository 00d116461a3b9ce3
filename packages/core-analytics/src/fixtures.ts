/*
 * Holds one cart and one confirmed order for the tests, both built from the same two lines. One
 * line is full and the other has gaps, so a single fixture shows values and fallbacks together.
 * The objects are shared between tests, so a test must not change them.
 */
import type { ThankYouQuery } from 'core-api';

import type { LoggedCart, LoggedLine } from './records';

const euros = (amount: number) => ({ amount, currency: 'EUR' });

/**
 * Prices with tax (96) and without (80) differ, and so do the shop's and the English category
 * names, so a result shows which field was read.
 */
const product = {
  id: '12',
  name: 'Runner Low',
  fullName: 'Runner Low white',
  sku: 'KR-12',
  mobileAppOnly: false,
  manufacturer: { name: 'Kerrin' },
  categories: [{ name: 'Turnschuhe' }],
  hierarchy: [
    { id: '1', name: 'Schuhe', nameEnglish: 'Shoes' },
    { id: '2', name: 'Turnschuhe', nameEnglish: 'Sneakers' },
  ],
  productBadges: [{ value: 'NEW' }, { value: null }],
  price: {
    price: euros(96),
    unitPrice: euros(96),
    unitPriceWithoutTax: euros(80),
    sale: { percentage: 20, discountRate: 0.2 },
  },
};

export const line: LoggedLine = {
  quantity: 2,
  variant: { size: '42', color: 'white' },
  stockInfo: { type: 'STOCK_INTERNAL' },
  product,
};

/** The same shoe without a size, in a quantity that the server left out. */
const plainLine: LoggedLine = { product: { ...product, id: '15' } };

/**
 * It has neither vouchers nor a chosen payment, and its carrier has no id.
 */
export const cart: LoggedCart = {
  id: 'c1',
  totalPrice: euros(201),
  items: [line, plainLine],
  selectedCarrier: { name: 'Post' },
  ecommerce: { tax: euros(21), productsPriceWithoutTax: euros(160) },
};

/**
 * Discount without tax and products tax are absent, so their parameters fall back.
 */
export const thankYou: ThankYouQuery = {
  thankYou: {
    fbEventId: 'e1',
    transactionData: {
      productsPriceWithoutTax: euros(240),
      shippingPriceWithoutTax: euros(5),
      discountTax: euros(2),
    },
    order: {
      id: 'o1',
      items: [line, plainLine],
      totalPrice: euros(290),
      payment: { type: 'card' },
      deliveryAddress: { city: 'Berlin', country: { name: 'Deutschland', isoCode: 'DE' } },
      vouchers: [{ type: 'VOUCHER', code: 'SPRING10', name: 'Spring' }],
    },
  },
};
