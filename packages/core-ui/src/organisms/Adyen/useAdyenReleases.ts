import { gqlClient, type PaymentDetailDataFragment, retryLost, useMakePaymentMutation } from 'core-api';
import { safeParse } from 'core-utils';

import { createConfiguration } from './createConfiguration';
import { type CardCallbacks, useCardSheet } from './useCardSheet';

interface Authorisation {
  resultCode?: string;
  /** A further step that the bank asks for. */
  action?: unknown;
}

const FAILED = ['Refused', 'Error', 'Cancelled'];

async function authorise(data: string, registrationId: string) {
  const send = async () => {
    const answer = await useMakePaymentMutation.fetcher(gqlClient, { input: { data, registrationId } })();
    return safeParse<Authorisation>(answer.ReleasesRegistrationOps?.makePayment?.paymentData);
  };
  const answer = await send().catch((error) => {
    if (!retryLost(0, error)) throw error;
  });
  // Without an answer the registration may be complete all the same. Nothing is paid, so the same once more tells.
  const result = answer ?? (await send());
  if (!result) throw new Error('Result is not set');
  if (result.action) return result.action;
  if (FAILED.includes(result.resultCode ?? '')) throw new Error(`The card is not authorised: ${result.resultCode}`);
}

/** Checks a card for a registration. Nothing is paid yet. */
export function useAdyenReleases(callbacks: CardCallbacks) {
  const openSheet = useCardSheet(callbacks);
  const dropIn = (
    paymentDetail: PaymentDetailDataFragment,
    registrationId: string,
    options: Parameters<typeof createConfiguration>[0],
  ) => {
    const send = (data: string) => authorise(data, registrationId);
    openSheet(paymentDetail, createConfiguration(options), { submit: send, confirm: send });
  };
  return { dropIn };
}
