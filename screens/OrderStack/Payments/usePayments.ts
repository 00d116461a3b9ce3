import {
  gqlClient,
  type InitSessionMutation,
  isAdyenPaymentSession,
  isKlarnaPaymentSession,
  isNetworkError,
  isPaymentStatus,
  isPayPalPaymentSession,
  showError,
  useInitSessionMutation,
} from 'core-api';
import { useStackCart } from 'core-hooks';
import type { CartOrderParamList } from 'core-navigation';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { showPaymentError } from './showPaymentError';

export type PaymentParams = Partial<CartOrderParamList['CartOrderPayments']>;
type Answer = NonNullable<NonNullable<InitSessionMutation['PaymentOps']>['initSession']>;
type Member<Name> = Extract<Answer, { __typename: Name }>;
export type AdyenSession = Member<'AdyenPaymentSession'>;
export type KlarnaSession = Member<'KlarnaPaymentSession'>;
export type PaypalSession = Member<'PayPalPaymentSession'>;
type Session = AdyenSession | KlarnaSession | PaypalSession;

const isPayable = (answer: Answer | null | undefined): answer is Session =>
  isPayPalPaymentSession(answer) || isKlarnaPaymentSession(answer) || isAdyenPaymentSession(answer);

interface State {
  isFetching: boolean;
  /** Stays while a newer one is asked for. */
  session?: Session;
  /** Why the latest request has failed. */
  error?: unknown;
}

/** The payment session of an order, from the provider that the shopper has chosen. */
export function usePayments({ orderId = '', secureKey = '', webviewLink }: PaymentParams) {
  const { goThankYou } = useStackCart();
  const [state, setState] = useState<State>({ isFetching: false });
  const running = useRef<Promise<Session | undefined>>(undefined);

  const ask = async () => {
    setState(({ session }) => ({ isFetching: true, session }));
    try {
      const variables = { orderId, returnUrl: webviewLink, secureToken: secureKey };
      const { PaymentOps } = await useInitSessionMutation.fetcher(gqlClient, variables)();
      const answer = PaymentOps?.initSession;
      if (isPaymentStatus(answer) && answer.success) {
        goThankYou({ orderId, secureKey });
        return;
      }
      if (!isPayable(answer)) throw new Error('Invalid payment session');
      setState({ isFetching: false, session: answer });
      return answer;
    } catch (error) {
      setState(({ session }) => ({ isFetching: false, session, error }));
      showError(error);
    }
  };

  /** Gives a new session. An order that turns out to be paid has none, and leads to its confirmation. */
  const refetch = () => {
    running.current ??= ask().finally(() => {
      running.current = undefined;
    });
    return running.current;
  };

  /** What may be paid now: never a session after which something has gone wrong. */
  const takeSession = async () => (state.error ? refetch() : state.session);

  /** Tells of a payment that has failed. One without an answer may have worked, which only a new session knows. */
  const fail = async (error: unknown, tell = () => showPaymentError(error)) => {
    const isAnswered = !isNetworkError(error);
    if (isAnswered) tell();
    const session = await refetch();
    if (session && !isAnswered) tell();
  };

  const start = useEffectEvent(() => {
    if (!state.session || state.error) void refetch();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another order has another session
  useEffect(() => start(), [orderId, secureKey, webviewLink]);

  return { ...state, refetch, takeSession, fail };
}

export interface GatewayProps<Gateway extends Session> {
  params: PaymentParams;
  payments: ReturnType<typeof usePayments>;
  session: Gateway;
}
