import { byBrand } from 'core-config';
import { Routes } from 'core-routes';
import type { IconName } from 'core-ui';
import { testID } from 'core-ui';
import type { TextKey } from 'locales';

interface Tab {
  label: TextKey;
  icon: IconName;
  testID: string;
}

const icon = (trovana: IconName, lumisse: IconName) => byBrand({ trovana, lumisse });

/** What the bar shows for each tab's route. */
export const TABS: Record<string, Tab> = {
  [Routes.HOME]: { label: 'bottomTab.home', icon: icon('trovana', 'lumisse'), testID: testID.tabs.home },
  [Routes.SHOPPING]: {
    label: 'bottomTab.shopping',
    icon: icon('shopping-light', 'shopping-rounded'),
    testID: testID.tabs.shopping,
  },
  [Routes.WISHLIST]: {
    label: 'bottomTab.wishlist',
    icon: icon('wishlist-light', 'wishlist-rounded'),
    testID: testID.tabs.wishlist,
  },
  [Routes.MY_CART]: { label: 'bottomTab.cart', icon: icon('cart-light', 'cart-rounded'), testID: testID.tabs.cart },
  [Routes.PROFILE]: {
    label: 'bottomTab.profile',
    icon: icon('profile-light', 'profile-rounded'),
    testID: testID.tabs.profile,
  },
};
