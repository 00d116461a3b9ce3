import { cookieJar, createCookie } from 'core-services';
import { useUserStore } from 'core-stores';
import { Logger } from 'core-utils';

/** Tells the shop's web pages, which show the same stripes, that this one was closed. */
export function rememberClosedStripe(id: string) {
  const { publicShopUrl } = useUserStore.getState();
  if (!publicShopUrl) {
    Logger.sentry.captureMessage('Info stripe set cookie - Public url is undefined');
    return;
  }
  cookieJar.set(publicShopUrl, createCookie(`trvn-promostripe-${id}`, 'closed')).catch(Logger.sentry.captureException);
}
