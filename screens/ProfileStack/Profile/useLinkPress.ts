/*
 * Turns a menu link into a press handler. The hook runs while drawing, and the function it returns
 * only binds a link, so nothing is opened or logged before the press.
 */
import type { LinkDataFragment } from 'core-api';
import { goFlow, navigate, useAppNavigation, useStackProfile } from 'core-hooks';
import { Routes } from 'core-routes';
import { Logger } from 'core-utils';

import { logClick } from '../logClick';

const logMenuClick = (activity: 'my_addresses' | 'my_orders') =>
  logClick({ activity, area: 'my_account', name: 'Click in profile menu' });

/** Follows a link of the shop's menu: two lead to screens of the app, all others to pages of the web. */
export function useLinkPress() {
  const navigation = useAppNavigation();
  const { goOrdersList } = useStackProfile();

  return (link?: LinkDataFragment | null) => () => {
    const target = link?.deeplink?.link;
    if (target === 'my-addresses/detail') {
      logMenuClick('my_addresses');
      goFlow(navigation, Routes.MY_ADDRESSES, { name: Routes.MY_ADDRESSES_DETAIL, params: { onlyEditing: true } });
      return;
    }
    if (target === 'my-orders') {
      logMenuClick('my_orders');
      goOrdersList();
      return;
    }
    // An unknown deeplink is reported but does not end the press: the url is still tried. A link
    // with both gives a report and a web page, one with neither only the report of the missing
    // url.
    if (target) Logger.sentry.captureMessage(`Profile - Link deeplink is not supported ${target}`);
    if (link?.url) navigate(navigation, Routes.WEB, { url: link.url });
    else Logger.sentry.captureMessage('Profile - Link url is not defined');
  };
}
