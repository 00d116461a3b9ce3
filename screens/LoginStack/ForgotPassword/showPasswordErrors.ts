import { getErrorMessages, showError } from 'core-api';
import { AlertVariant, useAlertsStore } from 'core-stores';

/** Tells everything that the shop found wrong, or what else went wrong. */
export function showPasswordErrors(error: unknown) {
  const { setAlert } = useAlertsStore.getState();
  const messages = getErrorMessages(error);
  for (const message of messages) setAlert({ message, variant: AlertVariant.ERROR });
  if (messages.length === 0) showError(error);
}
