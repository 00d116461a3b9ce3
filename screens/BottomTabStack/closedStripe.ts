import { cookieJar } from 'core-services';
import { useUserStore } from 'core-stores';
import { dayjs, Logger } from 'core-utils';

/** Tells the shop's web pages, which show the same stripes, that this one was closed. */
export function rememberClosedStripe(id: string) {
  const { publicShopUrl } = useUserStore.getState();
  if (!publicShopUrl) {
    Logger.sentry.captureMessage('Info stripe set cookie - Public url is undefined');
    return;
  }
  cookieJar
    .set(publicShopUrl, {
      name: `trvn-promostripe-${id}`,
      value: 'closed',
      path: '/',
      expires: dayjs().add(1, 'year').toISOString(),
      secure: true,
      httpOnly: false,
      version: '1',
    })
    .catch(Logger.sentry.captureException);
}
