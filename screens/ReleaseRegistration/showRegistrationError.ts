import { getErrorMessages, isErrorWithMessage, isGraphQLErrorResponse, isNetworkError, showError } from 'core-api';
import { AlertVariant, useAlertsStore } from 'core-stores';

export const showErrorMessage = (message: string) =>
  useAlertsStore.getState().setAlert({ message, variant: AlertVariant.ERROR });

/** Says everything for which the shop has refused a registration, except for what stands under a field already. */
export function showRegistrationError(error: unknown, shown: string[] = []) {
  const messages = getErrorMessages(error);
  if (messages.length > 0) {
    for (const message of messages) if (!shown.includes(message)) showErrorMessage(message);
    return;
  }
  const isOurs = isErrorWithMessage(error) && !isGraphQLErrorResponse(error) && !isNetworkError(error);
  if (isOurs && error.message) showErrorMessage(error.message);
  else showError(error);
}
