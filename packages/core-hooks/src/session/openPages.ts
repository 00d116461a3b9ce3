import { Routes } from 'core-routes';
import { productStore, useUserStore } from 'core-stores';

import { navigationRefGlobal, navigationReset } from '../navigation/useNavigationHistory';

/** What is open, from the lowest page to the one in sight. Nothing until the navigation is there. */
export const getOpenPages = () => (navigationRefGlobal.isReady() ? navigationRefGlobal.getRootState() : undefined);

/** Their session has ended, and their pages are still open. */
let leaver: string | null = null;

/**
 * Closes every page with all that was typed and chosen there: the tabs begin anew, in the one that is open. A sign-in that
 * lies above them stays, as it belongs to the next customer.
 */
export function closePages() {
  leaver = null;
  productStore.reset();
  const root = getOpenPages();
  if (!root?.routeNames.includes(Routes.BOTTOM_TAB)) return;
  const tabs = root.routes.findLast(({ name }) => name === Routes.BOTTOM_TAB);
  const open = tabs?.state?.routes[tabs.state.index ?? 0];
  const signIn = root.routes.slice(root.index).filter((route) => route.name === Routes.LOGIN);
  // With its key the tab bar stays where it is.
  const fresh = { key: tabs?.key, name: Routes.BOTTOM_TAB, state: { routes: [{ name: open?.name ?? Routes.HOME }] } };
  navigationReset({ index: signIn.length, routes: [fresh, ...signIn] as never });
}

/** Whoever signs in after a customer finds none of their pages. A guest and a customer who comes back keep their place. */
export function watchPages() {
  useUserStore.subscribe(({ customerId, endedSessions }, previous) => {
    if (endedSessions !== previous.endedSessions) leaver = previous.customerId;
    if (!customerId || !leaver) return;
    if (customerId !== leaver) closePages();
    leaver = null;
  });
}
