import { getSearchParams, isShopAddress } from 'core-navigation';

export interface WayBack {
  paymentId: string;
  /** Missing where the shop's address doesn't tell it. */
  order?: { orderId: string; secureKey: string };
}

/**
 * What the wallet's way back says about the payment: the shop's address for it, such as
 * "https://shop/cs/order/payment/7039/KEY?paymentId=…". Anybody can write a link, so other sites' addresses say nothing.
 */
export function readWayBack(address: string | undefined): WayBack | undefined {
  const paymentId = address && isShopAddress(address) && getSearchParams(address).get('paymentId');
  if (!paymentId) return undefined;
  const [, path = ''] = /^https?:\/\/[^/?#]+([^?#]*)/i.exec(address) ?? [];
  const [, , , , orderId, secureKey] = path.split('/');
  return { paymentId, ...(orderId && secureKey && { order: { orderId, secureKey } }) };
}
