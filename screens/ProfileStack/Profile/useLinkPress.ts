import type { LinkDataFragment } from 'core-api';
import { goFlow, navigate, useAppNavigation, useStackProfile } from 'core-hooks';
import { Routes } from 'core-routes';
import { Firebase } from 'core-services';
import { Logger } from 'core-utils';

const logClick = (activity: 'my_addresses' | 'my_orders') =>
  Firebase.Analytics.logEvent('click', {
    click_action: '',
    click_activity: activity,
    click_area: 'my_account',
    click_location: 'user',
    click_name: 'Click in profile menu',
    click_promo_variant: '',
    click_text: '',
    click_url: '',
  });

/** Follows a link of the shop's menu: two lead to screens of the app, all others to pages of the web. */
export function useLinkPress() {
  const navigation = useAppNavigation();
  const { goOrdersList } = useStackProfile();

  return (link?: LinkDataFragment | null) => () => {
    const target = link?.deeplink?.link;
    if (target === 'my-addresses/detail') {
      logClick('my_addresses');
      goFlow(navigation, Routes.MY_ADDRESSES, { name: Routes.MY_ADDRESSES_DETAIL, params: { onlyEditing: true } });
      return;
    }
    if (target === 'my-orders') {
      logClick('my_orders');
      goOrdersList();
      return;
    }
    if (target) Logger.sentry.captureMessage(`Profile - Link deeplink is not supported ${target}`);
    if (link?.url) navigate(navigation, Routes.WEB, { url: link.url });
    else Logger.sentry.captureMessage('Profile - Link url is not defined');
  };
}
