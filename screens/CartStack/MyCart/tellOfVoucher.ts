import { cartToViewCartParams } from 'core-analytics';
import { type CartDataFragment, getFieldErrors, showError, showSuccessText } from 'core-api';
import { Firebase } from 'core-services';
import { AlertVariant, useAlertsStore } from 'core-stores';
import type { TextKey } from 'locales';

/** A voucher has changed the cart. */
export function tellOfVoucher(message: TextKey, cart?: CartDataFragment | null) {
  showSuccessText(message);
  if (cart) Firebase.Analytics.logEvent('view_cart', cartToViewCartParams(cart));
}

/** The shop's words about the code say more than those about the request. */
export function showVoucherError(error: unknown) {
  const [refusal] = getFieldErrors(error);
  if (refusal) useAlertsStore.getState().setAlert({ message: refusal.message, variant: AlertVariant.ERROR });
  else showError(error);
}
