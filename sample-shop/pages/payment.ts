/*
 * Answers for both the shop's payment view and the bank's, going by the order's state, the posted
 * `step` and the query. A posted step is handled first: confirming pays the order, choosing to pay
 * leads to the bank's address, and refusing shows the shop's view again with an error. Between
 * requests only the order carries anything over.
 */
import type { Context } from '../context';
import { text } from '../data/text';
import { shopUrl } from '../records/link';
import { CARD_REFUSED } from '../resolvers/releases';
import { type Order, orderTotals, payOrder, stateOf } from '../world/orders';
import { type Answer, thankYouPath } from './checkout';
import { html, page, price } from './html';

const PAYMENT = text('Payment', 'Platba', 'Zahlung', 'Platba');
const BANK = text('Your bank', 'Vaše banka', 'Deine Bank', 'Vaša banka');
const PAY = text('Pay', 'Zaplatit', 'Bezahlen', 'Zaplatiť');
const CONFIRM = text('Confirm the payment', 'Potvrdit platbu', 'Zahlung bestätigen', 'Potvrdiť platbu');
const REFUSE = text('Let the bank refuse', 'Nechat banku odmítnout', 'Ablehnen lassen', 'Nechať banku odmietnuť');

/**
 * The shop's payment page and, behind its button, the page of the shopper's bank. The bank's address names the
 * confirmation that it leads to, as such addresses do: the order isn't paid yet when it appears.
 */
export function answerPayment(context: Context, order: Order, url: URL, values: URLSearchParams | undefined): Answer {
  const { id, secureKey } = order;
  const here = shopUrl(context, `order/payment/${id}/${secureKey}`);
  const confirmation = shopUrl(context, thankYouPath(id, secureKey));
  const step = values?.get('step');
  if (step === 'confirm') payOrder(order);
  // The state is read after a possible payment, so a confirmation leads on in the same request,
  // and opening the page of an order that no longer waits leads there too.
  if (stateOf(order).type !== 'WAITING_FOR_PAYMENT') return { location: confirmation };
  if (step === 'pay') {
    const query = new URLSearchParams({ orderId: id, secureKey, bank: 'sample', back: confirmation });
    return { location: `${here}?${query}` };
  }
  // The form posts to `here`, which has no query, so after a refusal `bank` is normally gone
  // already. The check on `step` covers a post that still carries it.
  const isBank = url.searchParams.has('bank') && step !== 'refuse';
  const button = (next: string, words: typeof PAY, look = '') =>
    html`<button name="step" value="${next}" class="${look}">${context.say(words)}</button>`;
  const body = html`${step === 'refuse' && html`<p class="error">${context.say(CARD_REFUSED)}</p>`}<div class="row"><span>${id}</span><b>${price(context, orderTotals(context, order).total)}</b></div><form method="post" action="${here}">${isBank ? button('confirm', CONFIRM) : button('pay', PAY)}${button('refuse', REFUSE, 'quiet')}</form>`;
  return { body: page(context, context.say(isBank ? BANK : PAYMENT), body) };
}
