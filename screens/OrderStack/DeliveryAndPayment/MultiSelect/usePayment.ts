import { cartToAddPaymentInfoParams } from 'core-analytics';
import { gqlClient, useChangePaymentMutation } from 'core-api';
import { Firebase } from 'core-services';

import { type Option, useChange } from './useChange';

/** Chooses or drops a way to pay. */
export function usePayment() {
  const change = useChange('payment');
  const { mutateAsync } = useChangePaymentMutation(gqlClient);

  return (option: Option) =>
    change(option, {
      send: async () =>
        (await mutateAsync({ input: option.isSelected ? {} : { payment: option.id } })).CartOps?.changePayment,
      report: (cart) => Firebase.Analytics.logEvent('add_payment_info', cartToAddPaymentInfoParams(cart)),
    });
}
