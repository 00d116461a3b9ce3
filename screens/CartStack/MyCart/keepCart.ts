import { cartToViewCartParams } from 'core-analytics';
import { type CartDataFragment, getFieldErrors, showError } from 'core-api';
import { cartEdits } from 'core-hooks';
import { Firebase } from 'core-services';
import { AlertVariant, useAlertsStore } from 'core-stores';
import { i18n, type TextKey } from 'locales';

/** For the options of the vouchers' mutations. */
export const inTurn = { scope: cartEdits.scope, onSettled: () => void cartEdits.settle() };

/** A voucher has changed the cart, which the shop sends back whole. For `onSuccess`: later changes may be on their way. */
export function keepCart(message: TextKey, cart?: CartDataFragment | null) {
  useAlertsStore.getState().setAlert({ message: i18n.t(message), variant: AlertVariant.SUCCESS });
  if (!cart) return false;
  cartEdits.replace({ cart });
  Firebase.Analytics.logEvent('view_cart', cartToViewCartParams(cart));
  return true;
}

/** The shop's words about the code say more than those about the request. */
export function showVoucherError(error: unknown) {
  const [refusal] = getFieldErrors(error);
  if (refusal) useAlertsStore.getState().setAlert({ message: refusal.message, variant: AlertVariant.ERROR });
  else showError(error);
}
