import { gqlClient, type InitSessionMutation, isPaymentStatus, useInitSessionMutation } from 'core-api';
import type { OrderToPay } from 'core-stores';

export type PaymentSession = NonNullable<NonNullable<InitSessionMutation['PaymentOps']>['initSession']>;

/** Begins a new payment of an order. */
export async function askForSession({ orderId, secureKey, webviewLink }: OrderToPay) {
  const variables = { orderId, returnUrl: webviewLink, secureToken: secureKey };
  return (await useInitSessionMutation.fetcher(gqlClient, variables)()).PaymentOps?.initSession;
}

/** For a paid order there is no new payment, only the news that it is paid. */
export const isPaid = (session: PaymentSession | null | undefined) =>
  isPaymentStatus(session) && Boolean(session.success);

/** Fails when the shop can't be asked, or lets nobody pay the order any more. */
export const isOrderPaid = async (order: OrderToPay) => isPaid(await askForSession(order));

/** After something else has failed, which is what the shopper hears of unless the order is paid all the same. */
export const isKnownAsPaid = (order: OrderToPay) => isOrderPaid(order).catch(() => false);
