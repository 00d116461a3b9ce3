import { cartToViewCartParams } from 'core-analytics';
import { type CartDataFragment, type CartQuery, getFieldErrors, queryClient, showError, useCartQuery } from 'core-api';
import { Firebase } from 'core-services';
import { AlertVariant, useAlertsStore } from 'core-stores';
import { i18n, type TextKey } from 'locales';

import { cartEdits } from './cartEdits';

/** Vouchers take their turn among the changes of quantity: each answer is the whole cart, and the last one has to stay. */
export const inTurn = { scope: cartEdits.scope, onSettled: () => void cartEdits.settle() };

/** A voucher has changed the cart, which the shop sends back whole. */
export function keepCart(message: TextKey, cart?: CartDataFragment | null) {
  useAlertsStore.getState().setAlert({ message: i18n.t(message), variant: AlertVariant.SUCCESS });
  if (!cart) return false;
  cartEdits.confirm(() => ({ cart }));
  queryClient.setQueryData<CartQuery>(useCartQuery.getKey(), { cart });
  Firebase.Analytics.logEvent('view_cart', cartToViewCartParams(cart));
  return true;
}

/** The shop's words about the code say more than those about the request. */
export function showVoucherError(error: unknown) {
  const [refusal] = getFieldErrors(error);
  if (refusal) useAlertsStore.getState().setAlert({ message: refusal.message, variant: AlertVariant.ERROR });
  else showError(error);
}
