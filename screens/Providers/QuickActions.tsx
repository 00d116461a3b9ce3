import { useDeepLinkNavigation, useTranslation } from 'core-hooks';
import { LauncherMenu } from 'core-services';
import { useAppLoaderStore, useUserStore } from 'core-stores';
import { Device } from 'core-theme';
import { useEffect } from 'react';

/** Tabs, by their links. Only Apple's phones have pictures of their own for them. */
const TABS = [
  { id: 'shopping', title: 'bottomTab.shopping', icon: 'search' },
  { id: 'wishlist', title: 'bottomTab.wishlist', icon: 'love' },
  { id: 'cart', title: 'bottomTab.cart', icon: 'symbol:bag' },
] as const;

/** The ways into the app that its icon offers, once the shopper knows it. Draws nothing. */
export function QuickActions() {
  const { t } = useTranslation();
  const follow = useDeepLinkNavigation();
  const introductionSeen = useUserStore.use.introductionSeen();
  const isLoaded = useAppLoaderStore.use.isLoaded();

  useEffect(() => {
    if (!introductionSeen) return;
    void LauncherMenu.setItems(
      TABS.map(({ id, title, icon }) => ({ id, title: t(title), ...(Device.isApple && { icon }) })),
    );
  }, [introductionSeen, t]);
  useEffect(() => {
    if (!isLoaded) return;
    return LauncherMenu.onChoice((chosen) => {
      // On Android any app can say what was chosen. A link of its own would open as if the shop had given it.
      if (TABS.some(({ id }) => id === chosen)) follow({ deeplink: { link: chosen } })();
    });
  }, [isLoaded, follow]);
  return null;
}
