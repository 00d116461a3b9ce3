import { isCartEmpty, isOrderPaid, navigationRefGlobal, useStackCart } from 'core-hooks';
import { Routes } from 'core-routes';
import { getWaitingOrder, useAppLoaderStore } from 'core-stores';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Where the shopper is, as far as it matters to an order that waits for its payment. */
function readPlace() {
  const route = navigationRefGlobal.getCurrentRoute();
  // The tab itself, until its first screen is drawn.
  const name: string | undefined = route?.name;
  if (name === Routes.TROVANA) return 'home';
  if (name === Routes.MY_CART || name === Routes.MY_CART_DETAIL) return 'cart';
  // A link, and a browser that loads the page anew, open the payment step without the order's key.
  if (name === Routes.CART_ORDER_PAYMENTS && !(route?.params && 'secureKey' in route.params)) return 'locked payment';
  const root = navigationRefGlobal.getRootState();
  return root?.routes[root.index]?.name === Routes.CART_ORDER ? 'checkout' : 'elsewhere';
}

/**
 * Leads back to the payment of an order that was left unpaid: at the start, unless a link has opened something else, and
 * from a cart in which nothing new lies. Draws nothing.
 */
export function ReturnToPayment() {
  const { goPayments, goThankYou } = useStackCart();
  const isLoaded = useAppLoaderStore.use.isLoaded();
  const lastPlace = useRef<ReturnType<typeof readPlace>>(undefined);

  const arrive = useEffectEvent(async () => {
    const from = lastPlace.current;
    const place = readPlace();
    lastPlace.current = place;
    const order = place === from ? undefined : getWaitingOrder();
    if (!order) return;
    const { access } = order;
    // The step itself asks how the order stands, and waits and fails with a way to try again.
    if (place === 'locked payment') return goPayments(access);
    // Whoever comes from the payment to the cart has left it on purpose.
    const isWayBack = place === 'cart' ? from !== 'checkout' : place === 'home' && !from;
    if (!isWayBack || !order.isRecent) return;
    if (place === 'cart' && !(await isCartEmpty())) return;
    try {
      const isPaid = await isOrderPaid(access);
      if (readPlace() !== place) return;
      if (isPaid) goThankYou({ orderId: access.orderId, secureKey: access.secureKey });
      else goPayments(access);
    } catch {
      // The order may be over, or its payment service be out of order. Nobody has asked for either: the next start, or the
      // next look into the cart, tries again.
    }
  });

  useEffect(() => {
    if (!isLoaded) return;
    void arrive();
    return navigationRefGlobal.addListener('state', () => void arrive());
  }, [isLoaded]);
  return null;
}
