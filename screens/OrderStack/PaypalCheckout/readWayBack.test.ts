import { readWayBack } from './readWayBack';

const SHOP = 'https://www.trovana-cz.example';
const order = { orderId: '7039', secureKey: 'KEY-1' };

it.each([
  [`${SHOP}/cs/order/payment/7039/KEY-1?paymentId=p1`, { paymentId: 'p1', order }],
  [`${SHOP}/cs/order/payment/7039/KEY-1/?paymentId=p1#top`, { paymentId: 'p1', order }],
  [`${SHOP}/cs/order?paymentId=p1`, { paymentId: 'p1' }],
  [`${SHOP}?paymentId=p1`, { paymentId: 'p1' }],
  [`${SHOP}/cs/order/payment/7039/KEY-1`, undefined],
  [`https://evil.example/cs/order/payment/7039/KEY-1?paymentId=p1&${SHOP}`, undefined],
  ['paymentId=p1', undefined],
  ['', undefined],
  [undefined, undefined],
])('%s', (address, expected) => expect(readWayBack(address)).toEqual(expected));
