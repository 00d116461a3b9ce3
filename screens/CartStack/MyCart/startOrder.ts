import { initiatedCheckoutToMobileInitiatedCheckout } from 'core-analytics';
import { Config } from 'core-config';
import { cookieJar, createCookie, Haptics } from 'core-services';
import { useUserStore } from 'core-stores';
import { dayjs, Logger } from 'core-utils';

export interface OrderFlowParams {
  ids: string[];
  names: string[];
  amount: number;
  currency: string;
}

/** By this cookie the shop's web checkout knows that it runs inside the app, and leads back into it. */
async function writeAppCookie(address: string) {
  try {
    const expires = dayjs().add(10, 'year').toISOString();
    await cookieJar.set(address, { ...createCookie('mobile-app', Config.SCHEME), expires });
  } catch (error) {
    Logger.sentry.captureException(error);
  }
}

/** The chosen shop's address. One that was stored without it is the first shop, as for every other request. */
export const getShopAddress = () => useUserStore.getState().publicShopUrl || Config.PUBLIC_URL;

/** What the way to the checkout begins with, whichever checkout it is. */
export async function startOrder(order: OrderFlowParams) {
  await Haptics.impactFeedbackMedium();
  await writeAppCookie(getShopAddress());
  initiatedCheckoutToMobileInitiatedCheckout(order);
}
