import {
  type CartQuery,
  gqlClient,
  isAnswerLost,
  isEmptyCartError,
  queryClient,
  showError,
  useCartQuery,
  useCreateOrderMutation,
  useInfiniteOrdersListingQuery,
} from 'core-api';
import { AlertVariant, useAlertsStore, useUserStore, useWaitingOrderStore } from 'core-stores';
import { i18n } from 'locales';

import { useStackCart } from '../navigation/useStackCart';
import { useStackProfile } from '../navigation/useStackProfile';
import { cartEdits } from './cartEdits';
import { isCartEmpty } from './isCartEmpty';

const cartKey = useCartQuery.getKey();

/** The shop took the cart for an order, so whoever shows or orders it has to learn that it is gone. */
async function emptyCart() {
  // A cart that was asked for before the order would come back as if it could be ordered.
  await queryClient.cancelQueries({ queryKey: cartKey });
  queryClient.setQueryData<CartQuery>(cartKey, { cart: null });
  // The list of orders can be open in its tab.
  void queryClient.invalidateQueries({ queryKey: useInfiniteOrdersListingQuery.getKey() });
}

/**
 * Orders the cart and opens what follows, the payment or the confirmation. An order that exists is never made again:
 * where its answer was lost, the shopper is led to where it can be found. What goes wrong is told to the shopper.
 */
export function usePlaceOrder() {
  const { mutateAsync } = useCreateOrderMutation(gqlClient);
  const { goMyCart, goPayments, goThankYou } = useStackCart();
  const { goOrdersList } = useStackProfile();

  const findLostOrder = (isCash: boolean) => {
    const isCustomer = useUserStore.getState().authState === 'authenticated';
    const order = i18n.t('general.yourOrder');
    useAlertsStore.getState().setAlert({
      message: isCash ? order : `${order}: ${i18n.t('screen.payments.title')}`,
      // Guests have no list of their orders: only the shop can look for it.
      subMessage: i18n.t(isCustomer ? 'general.myOrders' : 'general.contactUs'),
      variant: isCash ? AlertVariant.SUCCESS : AlertVariant.WARNING,
    });
    if (isCustomer) goOrdersList();
    else goMyCart();
    return emptyCart();
  };

  /** `leave` runs once the order exists, before what follows opens. */
  return async (leave?: () => Promise<void> | void) => {
    // The order would lack the service that was ticked a moment ago. What was refused is told, and has to be seen first.
    if (!(await cartEdits.waitForAll())) return;
    const isCash = queryClient.getQueryData<CartQuery>(cartKey)?.cart?.selectedPayment?.type === 'CoD';
    try {
      const { orderId, secureKey, paymentLink } = (await mutateAsync({})).CartOps?.createOrder ?? {};
      if (!orderId || !secureKey) return await findLostOrder(isCash);
      const order = { orderId, secureKey, deeplink: paymentLink?.deeplink?.link, webviewLink: paymentLink?.url };
      if (!isCash) useWaitingOrderStore.getState().remember(order);
      await leave?.();
      if (isCash) goThankYou({ orderId, secureKey });
      else goPayments(order);
      await emptyCart();
    } catch (error) {
      // After a request without an answer only the shop knows whether the order exists.
      if ((isAnswerLost(error) || isEmptyCartError(error)) && (await isCartEmpty())) return await findLostOrder(isCash);
      showError(error);
      // What the shop has refused may have changed: whoever shows the cart reads it anew.
      void queryClient.resetQueries({ queryKey: cartKey, exact: true });
    }
  };
}
