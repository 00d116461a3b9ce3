import { type AlertsState, AlertVariant } from 'core-stores';
import { Dropped } from 'core-utils';
import { i18n } from 'locales';

import { getFirstErrorMessage, isNetworkError } from './errors';

function describe(error: unknown) {
  const message = getFirstErrorMessage(error);
  if (message) return { message };
  if (isNetworkError(error))
    return { message: i18n.t('general.errors.network.title'), subMessage: i18n.t('general.errors.network.text') };
  return { message: i18n.t('general.errors.unknown') };
}

/** Makes the handler of a failed operation: `catchError(useAlertsStore.getState().setAlert)` tells the user about it. */
export const catchError = (setAlert: AlertsState['setAlert']) => (error: unknown) => {
  if (!(error instanceof Dropped)) setAlert({ ...describe(error), variant: AlertVariant.ERROR });
};
