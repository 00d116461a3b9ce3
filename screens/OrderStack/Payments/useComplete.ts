import { completePayment, useBusyAction, useStackCart } from 'core-hooks';

import { takeTurn } from './takeTurn';
import type { GatewayProps, KlarnaSession, PaypalSession } from './usePayments';

type Gateway = KlarnaSession | PaypalSession;

/** Hands the shop the token of a payment that the shopper has agreed to, and leads on to the confirmation. */
export function useComplete({ params, payments }: Pick<GatewayProps<Gateway>, 'params' | 'payments'>) {
  const { orderId = '', secureKey = '' } = params;
  const { goThankYou } = useStackCart();
  return useBusyAction(({ paymentId }: Gateway, token: string | null) =>
    takeTurn(async () => {
      try {
        if (await completePayment({ paymentId, token })) throw new Error('Payment error - not supported method');
        goThankYou({ orderId, secureKey });
        return true;
      } catch (error) {
        return payments.fail(error);
      }
    }),
  );
}
