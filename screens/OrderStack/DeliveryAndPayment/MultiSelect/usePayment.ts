import { cartToAddPaymentInfoParams } from 'core-analytics';
import { gqlClient, useChangePaymentMutation } from 'core-api';
import { inCartQueue } from 'core-hooks';
import { Firebase } from 'core-services';

import { type Option, useChange } from './useChange';

/** Chooses or drops a way to pay. */
export function usePayment() {
  const change = useChange('payment');
  const { mutateAsync } = useChangePaymentMutation(gqlClient, inCartQueue);

  return (option: Option) =>
    change(option, {
      send: () => mutateAsync({ input: option.isSelected ? {} : { payment: option.id } }),
      report: (cart) => Firebase.Analytics.logEvent('add_payment_info', cartToAddPaymentInfoParams(cart)),
    });
}
