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

/** What the way to the checkout begins with, whichever checkout it is. */
export async function startOrder(order: OrderFlowParams) {
  const { publicShopUrl } = useUserStore.getState();
  await Haptics.impactFeedbackMedium();
  if (publicShopUrl) await writeAppCookie(publicShopUrl);
  initiatedCheckoutToMobileInitiatedCheckout(order);
}
