import { gqlClient, isPaymentAction, isPaymentStatus, useCompleteSessionMutation } from 'core-api';

interface Outcome {
  paymentId: string | null | undefined;
  /** What the wallet or the lender gave. */
  token?: string | null;
  /** What the card sheet gave, as JSON. */
  additionalData?: string | null;
}

/**
 * Hands the shop what came of a payment at its provider. Gives the further step that the shopper has to do there, or
 * nothing once the order is paid. Everything else is a failure, a refusal too.
 */
export async function completePayment({ paymentId, token = null, additionalData = null }: Outcome) {
  if (!paymentId || !(token || additionalData)) throw new Error('Payment error - missing required data or paymentId');
  // Not by the operation's hook, which remembers for a while what it has sent.
  const send = useCompleteSessionMutation.fetcher(gqlClient, { additionalData, paymentId, token });
  const answer = (await send()).PaymentOps?.completeSession;
  if (isPaymentAction(answer)) {
    if (!answer.actionData) throw new Error('Payment error - missing action data');
    return answer.actionData;
  }
  if (!isPaymentStatus(answer)) throw new Error('Payment error - not supported method');
  if (!answer.success) throw new Error('Payment error - not successful');
  return undefined;
}
