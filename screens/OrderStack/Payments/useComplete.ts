import { completePayment, useBusyAction, useStackCart } from 'core-hooks';

import type { GatewayProps, KlarnaSession, PaypalSession } from './usePayments';

type Gateway = KlarnaSession | PaypalSession;

/** Hands the shop the token of a payment that the shopper has agreed to, and leads on to the confirmation. */
export function useComplete({ order, payments }: Pick<GatewayProps<Gateway>, 'order' | 'payments'>) {
  const { goThankYou } = useStackCart();
  return useBusyAction(async ({ paymentId }: Gateway, token: string | null) => {
    try {
      if (await completePayment(order, { paymentId, token })) throw new Error('Payment error - not supported method');
      goThankYou({ orderId: order.orderId, secureKey: order.secureKey });
    } catch (error) {
      await payments.fail(error);
    }
  });
}
