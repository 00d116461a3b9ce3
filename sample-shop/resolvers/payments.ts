import { randomUUID } from 'node:crypto';

import type { Context } from '../context';
import { CARD_CLIENT_KEY, CARD_METHODS, CHALLENGE, judgeCard } from '../data/cards';
import { payments as allPayments } from '../data/delivery';
import { text } from '../data/text';
import { refuse } from '../errors';
import { formatAmount } from '../records/money';
import { findOrder, type Order, orderTotals, payOrder, stateOf } from '../world/orders';
import type { Resolvers } from './index';
import { NO_ORDER } from './orders';
import { CARD_REFUSED } from './releases';

const NOT_PAYABLE = text(
  'This order can no longer be paid',
  'Tuto objednávku už nelze zaplatit',
  'Diese Bestellung kann nicht mehr bezahlt werden',
  'Túto objednávku už nie je možné zaplatiť',
);

const random = () => randomUUID().replaceAll('-', '').toUpperCase();

/** The session of the provider that the order's payment belongs to, in the form that the provider's sheet takes. */
function sessionFor(context: Context, order: Order, paymentId: string, returnUrl: string | null) {
  const { shop } = context;
  const road = allPayments.find(({ id }) => id === order.paymentId)?.road;
  switch (road) {
    case 'ADYEN':
      return {
        __typename: 'AdyenPaymentSession',
        gateway: 'ADYEN',
        paymentId,
        amount: Math.round(orderTotals(context, order).total * 100),
        currency: shop.currency.code,
        clientKey: CARD_CLIENT_KEY,
        component: 'DROP_IN',
        countryIsoCode: shop.isoCode,
        environment: 'TEST',
        locale: shop.language,
        paymentMethods: { paymentMethods: CARD_METHODS },
      };
    case 'KLARNA':
      return {
        __typename: 'KlarnaPaymentSession',
        gateway: 'KLARNA',
        paymentId,
        availablePaymentMethods: [{ identifier: 'pay_later', name: 'Klarna' }],
        clientToken: random(),
      };
    case 'PAYPAL': {
      const orderId = random().slice(0, 17);
      const redirectUrl = returnUrl && `${returnUrl}?paymentId=${paymentId}`;
      context.world.wallets.set(orderId, {
        returnUrl: redirectUrl ?? '',
        total: formatAmount(context, orderTotals(context, order).total),
      });
      return {
        __typename: 'PayPalPaymentSession',
        gateway: 'PAYPAL',
        paymentId,
        clientId: 'sample-client',
        orderId,
        redirectUrl,
      };
    }
    case 'TWISTO':
      return {
        __typename: 'TwistoPaymentSession',
        gateway: 'TWISTO',
        paymentId,
        payload: 'sample',
        publicKey: 'sample',
        uuid: paymentId,
      };
    case 'PRZELEWY24':
      return { __typename: 'RedirectPaymentSession', gateway: 'PRZELEWY24', paymentId, redirectUrl: returnUrl };
    default:
      return { __typename: 'PaymentStatus', success: false };
  }
}

interface Start {
  orderId: string;
  secureToken: string;
  returnUrl?: string | null;
}

function initSession(context: Context, { orderId, secureToken, returnUrl = null }: Start) {
  const order = findOrder(context, orderId, secureToken);
  if (!order) throw refuse(context.say(NO_ORDER));
  if (order.isPaid) return { __typename: 'PaymentStatus', success: true };
  if (stateOf(order).type === 'CANCELED') throw refuse(context.say(NOT_PAYABLE));
  const paymentId = randomUUID();
  context.world.payments.set(paymentId, order);
  return sessionFor(context, order, paymentId, returnUrl);
}

interface Completion {
  paymentId: string;
  token?: string | null;
  additionalData?: string | null;
}

function completeSession(context: Context, { paymentId, token, additionalData }: Completion) {
  const order = context.world.payments.get(paymentId);
  if (!order || stateOf(order).type === 'CANCELED') throw refuse(context.say(NOT_PAYABLE));
  if (!token && !additionalData) throw refuse(context.say(CARD_REFUSED));
  const outcome = judgeCard(additionalData ?? token ?? '');
  if (outcome === 'challenge') return { __typename: 'PaymentAction', actionData: CHALLENGE };
  if (outcome !== 'authorised') return { __typename: 'PaymentStatus', success: false };
  payOrder(order);
  return { __typename: 'PaymentStatus', success: true };
}

export const payments: Resolvers = {
  Mutation: { PaymentOps: () => ({}) },
  PaymentOps: {
    initSession: (_, input: Start, context) => initSession(context, input),
    completeSession: (_, input: Completion, context) => completeSession(context, input),
  },
};
