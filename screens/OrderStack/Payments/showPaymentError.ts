import { getFirstErrorMessage, isNetworkError, showError, showErrorText } from 'core-api';

/** Tells why a payment has failed: in the shop's words, that there is no network, or that it was turned down. */
export function showPaymentError(error: unknown) {
  if (getFirstErrorMessage(error) !== null || isNetworkError(error)) showError(error);
  else showErrorText('general.paymentError');
}
