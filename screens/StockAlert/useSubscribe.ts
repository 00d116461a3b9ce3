/*
 * Sends the form's contact data and the size held in the product store as one mutation. Failures
 * are reported and shown, and the screen stays open. Success raises an alert, logs an analytics
 * event and goes back, in that order.
 */
import { productToWatchdogSubscribeParams } from 'core-analytics';
import {
  getFirstErrorMessage,
  gqlClient,
  type ProductDetailQuery,
  showError,
  showErrorText,
  useSetStockAlertMutation,
} from 'core-api';
import { useBusyAction, useSafeGoBack, useTranslation } from 'core-hooks';
import { Firebase } from 'core-services';
import { AlertVariant, productStore, useAlertsStore } from 'core-stores';
import { joinPhoneNumber, showFieldErrors } from 'core-ui';
import { Logger } from 'core-utils';
import type { FieldValues, UseFormReturn } from 'react-hook-form';

interface Props {
  productId: string;
  form: UseFormReturn;
  detail?: NonNullable<ProductDetailQuery['products']>['detail'];
}

/**
 * Analytics learns whether a contact was given, not what it is: undefined becomes 'no'.
 */
const yesNo = (value: unknown) => (value ? 'yes' : 'no');

/** Asks the shop to write once the chosen size is back. */
export function useSubscribe({ productId, form, detail }: Props) {
  const { t } = useTranslation();
  const goBack = useSafeGoBack();
  const { mutateAsync: setStockAlert } = useSetStockAlertMutation(gqlClient);

  return useBusyAction(async ({ email, phone: number, dialCode }: FieldValues) => {
    // Read at the moment of the press, so the hook needs no subscription to the store.
    const { sizeId, selectedSizeName } = productStore.getState().StockAlert;
    if (!sizeId) return showErrorText('screens.stockAlert.chooseSize');
    // Nobody can be called by a number without its dial code.
    const phone = dialCode ? joinPhoneNumber(dialCode, number) || undefined : undefined;
    try {
      const answer = await setStockAlert({ productId, attributeId: sizeId, email, phone });
      // An answer can refuse without being an error. Only an explicit false counts as refusal; a
      // missing or null result passes as success. The throw leads into the catch below, like a
      // failed request.
      if (answer.setStockAlert?.success === false) throw new Error('The shop has not kept the stock alert');
    } catch (error) {
      Logger.sentry.captureException(error);
      if (getFirstErrorMessage(error)) showError(error);
      else showErrorText('general.errors.error');
      // The form gets the error too, after the general message.
      showFieldErrors(form, error);
      return;
    }
    useAlertsStore.getState().setAlert({
      message: t('screens.stockAlert.request'),
      subMessage: t('screens.stockAlert.inform'),
      variant: AlertVariant.SUCCESS,
    });
    // Only the event depends on the loaded product. Without the detail the alert has still been
    // set, and the screen still closes.
    if (detail?.product && detail.attributes) {
      const subscription = {
        email: yesNo(email),
        phone: yesNo(phone),
        variantId: sizeId,
        size: selectedSizeName,
      } as const;
      Firebase.Analytics.logEvent(
        'watchdog_subscribe',
        productToWatchdogSubscribeParams(detail.product, detail.attributes, subscription),
      );
    }
    await goBack();
  });
}
