import { type CartQuery, queryClient, useCartQuery, useInfiniteOrdersListingQuery } from 'core-api';
import { AlertVariant, forgetContactDraft, useAlertsStore, useUserStore } from 'core-stores';
import { i18n, type TextKey } from 'locales';

import { useStackCart } from '../navigation/useStackCart';
import { useStackProfile } from '../navigation/useStackProfile';
import type { PlacedOrder } from './order';

const isCustomer = () => useUserStore.getState().authState === 'authenticated';

export function tellOfOrder(variant: AlertVariant, state?: TextKey) {
  const order = i18n.t('general.yourOrder');
  useAlertsStore.getState().setAlert({
    message: state ? `${order}: ${i18n.t(state)}` : order,
    // Guests have no list of their orders: only the shop can look for it.
    subMessage: i18n.t(isCustomer() ? 'general.myOrders' : 'general.contactUs'),
    variant,
  });
}

/** The shop took the cart for an order, so whoever shows or orders it has to learn that it is gone. */
async function emptyCart() {
  forgetContactDraft();
  const cartKey = useCartQuery.getKey();
  // A cart that was asked for before the order would come back as if it could be ordered.
  await queryClient.cancelQueries({ queryKey: cartKey });
  queryClient.setQueryData<CartQuery>(cartKey, { cart: null });
  // The list of orders can be open in its tab.
  void queryClient.invalidateQueries({ queryKey: useInfiniteOrdersListingQuery.getKey() });
}

/** Leads on from an order that exists now: to its payment, to the confirmation or, without its key, to where it is found. */
export function useFollowOrder() {
  const { goMyCart, goPayments, goThankYou } = useStackCart();
  const { goOrdersList } = useStackProfile();

  return ({ isCash, access }: PlacedOrder) => {
    if (!access) {
      if (isCash) tellOfOrder(AlertVariant.SUCCESS);
      else tellOfOrder(AlertVariant.WARNING, 'screen.payments.title');
      if (isCustomer()) goOrdersList();
      else goMyCart();
    } else if (isCash) goThankYou({ orderId: access.orderId, secureKey: access.secureKey });
    else goPayments({ ...access, isNew: true });
    return emptyCart();
  };
}
