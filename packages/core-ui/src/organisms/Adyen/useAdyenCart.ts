import { Config } from 'core-config';
import { completePayment } from 'core-hooks';
import type { OrderToPay } from 'core-stores';

import { createConfiguration } from './createConfiguration';
import { type CardCallbacks, useCardSheet } from './useCardSheet';

interface CardSession {
  order: OrderToPay;
  paymentMethods: unknown;
  paymentId: string | null | undefined;
  config: Parameters<typeof createConfiguration>[0];
}

/** Pays an order in the card sheet. */
export function useAdyenCart(callbacks: CardCallbacks) {
  const openSheet = useCardSheet(callbacks);

  const dropIn = ({ order, paymentMethods, paymentId, config }: CardSession) => {
    const applepay = { merchantID: Config.MERCHANT_ID, merchantName: Config.MERCHANT_NAME };
    openSheet(paymentMethods, createConfiguration({ ...config, applepay }), {
      submit: (additionalData) => completePayment(order, { additionalData, paymentId }),
      confirm: async (additionalData) => {
        if (await completePayment(order, { additionalData, paymentId }))
          throw new Error('Payment error - not successful');
      },
    });
  };

  return { dropIn };
}
