import { type AlertsState, AlertVariant, useAlertsStore } from 'core-stores';
import { Dropped } from 'core-utils';
import { i18n, type TextKey } from 'locales';

import { getFirstErrorMessage, isNetworkError } from './errors';

function describe(error: unknown) {
  const message = getFirstErrorMessage(error);
  if (message) return { message };
  if (isNetworkError(error))
    return { message: i18n.t('general.errors.network.title'), subMessage: i18n.t('general.errors.network.text') };
  return { message: i18n.t('general.errors.unknown') };
}

/** Makes the handler of a failed operation. Nearly everywhere `showError` is what you want. */
export const catchError = (setAlert: AlertsState['setAlert']) => (error: unknown) => {
  if (!(error instanceof Dropped)) setAlert({ ...describe(error), variant: AlertVariant.ERROR });
};

/** Tells the shopper why something has failed: in the shop's words, or that there is no network. */
export const showError = (error: unknown) => catchError(useAlertsStore.getState().setAlert)(error);

/** Tells the shopper of a failure in the app's own words. */
export const showErrorText = (key: TextKey) =>
  useAlertsStore.getState().setAlert({ message: i18n.t(key), variant: AlertVariant.ERROR });

/** Tells the shopper that something has worked. */
export const showSuccessText = (key: TextKey) =>
  useAlertsStore.getState().setAlert({ message: i18n.t(key), variant: AlertVariant.SUCCESS });
