import {
  type CompleteSessionMutation,
  gqlClient,
  isPaymentAction,
  isPaymentStatus,
  useCompleteSessionMutation,
} from 'core-api';
import { Config } from 'core-config';

import { createConfiguration } from './createConfiguration';
import { type CardCallbacks, useCardSheet } from './useCardSheet';

type Answer = NonNullable<CompleteSessionMutation['PaymentOps']>['completeSession'];

interface CardSession {
  paymentMethods: unknown;
  paymentId: string | null | undefined;
  config: Parameters<typeof createConfiguration>[0];
}

function expectSuccess(answer: Answer) {
  if (!isPaymentStatus(answer) || !answer.success) throw new Error('Payment error - not successful');
}

/** Pays an order in the card sheet. */
export function useAdyenCart(callbacks: CardCallbacks) {
  const openSheet = useCardSheet(callbacks);

  const dropIn = ({ paymentMethods, paymentId, config }: CardSession) => {
    const complete = async (additionalData: string) => {
      if (!paymentId) throw new Error('Payment error - missing required data or paymentId');
      // Not by the hook, which keeps what it has sent for a while.
      const send = useCompleteSessionMutation.fetcher(gqlClient, { additionalData, paymentId, token: null });
      return (await send()).PaymentOps?.completeSession;
    };
    const applepay = { merchantID: Config.MERCHANT_ID, merchantName: Config.MERCHANT_NAME };
    openSheet(paymentMethods, createConfiguration({ ...config, applepay }), {
      submit: async (data) => {
        const answer = await complete(data);
        if (!isPaymentAction(answer)) return expectSuccess(answer);
        if (!answer.actionData) throw new Error('Payment error - missing action data');
        return answer.actionData;
      },
      confirm: async (data) => expectSuccess(await complete(data)),
    });
  };

  return { dropIn };
}
