import type { CartDataFragment } from 'core-api';
import type { CardOptionItem } from 'core-ui';

export type Section = CardOptionItem['variant'];

/** A carrier and a payment can have the same id. */
export const createKey = (section: Section, id: string) => `${section}-${id}`;

/** The keys of what the cart holds. */
export function readChoice(cart?: CartDataFragment | null) {
  const carrier = cart?.selectedCarrier?.id;
  const payment = cart?.selectedPayment?.id;
  return [...(carrier ? [createKey('carrier', carrier)] : []), ...(payment ? [createKey('payment', payment)] : [])];
}
