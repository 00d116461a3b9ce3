import {
  type CartQuery,
  gqlClient,
  isEmptyCartError,
  isGraphQLErrorResponse,
  queryClient,
  showError,
  showErrorText,
  useCartQuery,
  useCreateOrderMutation,
} from 'core-api';
import { useUserStore } from 'core-stores';

import { useStackCart } from '../navigation/useStackCart';
import { useStackProfile } from '../navigation/useStackProfile';

export interface PlacedOrder {
  orderId: string;
  secureKey: string;
  /** Nothing is left to pay in the app. */
  isCash: boolean;
  deeplink?: string | null;
  webviewLink?: string | null;
}

const cartKey = useCartQuery.getKey();

/** The shop took the cart for an order, so whoever shows or orders it has to learn that it is gone. */
const emptyCart = () => queryClient.setQueryData<CartQuery>(cartKey, { cart: null });

/** After a request without an answer: only the shop knows whether the order exists. */
async function isCartOrdered() {
  try {
    const { cart } = await useCartQuery.fetcher(gqlClient)();
    return !cart?.items?.length;
  } catch (error) {
    return isEmptyCartError(error);
  }
}

/**
 * Orders the cart. Gives nothing when that has failed, and has told the shopper then. An order that exists is never made
 * again: where its answer was lost, the shopper is led to where it can be found.
 */
export function usePlaceOrder() {
  const { mutateAsync } = useCreateOrderMutation(gqlClient);
  const { goMyCart } = useStackCart();
  const { goOrdersList } = useStackProfile();

  const findLostOrder = () => {
    emptyCart();
    showErrorText('general.errors.unknown');
    if (useUserStore.getState().authState === 'authenticated') goOrdersList();
    else goMyCart();
  };

  return async (): Promise<PlacedOrder | undefined> => {
    const paymentType = queryClient.getQueryData<CartQuery>(cartKey)?.cart?.selectedPayment?.type;
    try {
      const { orderId, secureKey, paymentLink } = (await mutateAsync({})).CartOps?.createOrder ?? {};
      if (!orderId || !secureKey) {
        findLostOrder();
        return;
      }
      emptyCart();
      return {
        orderId,
        secureKey,
        isCash: paymentType === 'CoD',
        deeplink: paymentLink?.deeplink?.link,
        webviewLink: paymentLink?.url,
      };
    } catch (error) {
      const isRefused = isGraphQLErrorResponse(error) && !isEmptyCartError(error);
      if (!isRefused && (await isCartOrdered())) {
        findLostOrder();
        return;
      }
      showError(error);
      // What the shop has refused may have changed: whoever shows the cart reads it anew.
      void queryClient.resetQueries({ queryKey: cartKey, exact: true });
    }
  };
}
