import { getFirstErrorMessage, isNetworkError } from 'core-api';
import { AlertVariant, useAlertsStore } from 'core-stores';
import { i18n } from 'locales';

/** Tells why a sign-in or a registration has failed, in the shop's own words if it gave any. */
export function showAccountError(error: unknown) {
  useAlertsStore.getState().setAlert({
    message: getFirstErrorMessage(error) || i18n.t('general.errors.error'),
    subMessage: isNetworkError(error) ? i18n.t('general.errors.network.text') : undefined,
    variant: AlertVariant.ERROR,
  });
}
