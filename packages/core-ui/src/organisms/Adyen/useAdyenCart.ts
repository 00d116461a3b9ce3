import { Config } from 'core-config';
import { completePayment } from 'core-hooks';

import { createConfiguration } from './createConfiguration';
import { type CardCallbacks, useCardSheet } from './useCardSheet';

interface CardSession {
  paymentMethods: unknown;
  paymentId: string | null | undefined;
  config: Parameters<typeof createConfiguration>[0];
}

/** Pays an order in the card sheet. */
export function useAdyenCart(callbacks: CardCallbacks) {
  const openSheet = useCardSheet(callbacks);

  const dropIn = ({ paymentMethods, paymentId, config }: CardSession) => {
    const applepay = { merchantID: Config.MERCHANT_ID, merchantName: Config.MERCHANT_NAME };
    openSheet(paymentMethods, createConfiguration({ ...config, applepay }), {
      submit: (additionalData) => completePayment({ additionalData, paymentId }),
      confirm: async (additionalData) => {
        if (await completePayment({ additionalData, paymentId })) throw new Error('Payment error - not successful');
      },
    });
  };

  return { dropIn };
}
