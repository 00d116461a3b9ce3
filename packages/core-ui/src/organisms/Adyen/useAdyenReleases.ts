import { gqlClient, type PaymentDetailDataFragment, useMakePaymentMutation } from 'core-api';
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
  const answer = await useMakePaymentMutation.fetcher(gqlClient, { input: { data, registrationId } })();
  const { paymentData } = answer.ReleasesRegistrationOps?.makePayment ?? {};
  if (!paymentData) throw new Error('Result is not set');
  const result = safeParse<Authorisation>(paymentData);
  if (!result) throw new Error('PaymentData is not set');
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
