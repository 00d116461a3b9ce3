import type { IconName } from '../../atoms/Svg';

export interface StepperEntry {
  /** The cart's value from which the gift is given. */
  amountFrom: number;
  /** What the cart still lacks; 0 once it is reached. */
  amountLeft: number;
  icon: IconName;
}

/** The largest threshold takes one share of the row, every smaller one up to two. */
export const getShare = (amountFrom: number, max: number) => {
  const ratio = max > 0 ? amountFrom / max : 1;
  return ratio < 1 ? ratio + 1 : 1;
};

/** A segment fills only once the one before it is full. */
export function getPercentage({ amountFrom, amountLeft }: StepperEntry, former?: StepperEntry) {
  if (former && former.amountLeft !== 0) return 0;
  const span = amountFrom - (former?.amountFrom ?? 0);
  // Two equal thresholds, or one of 0: there is no way between them.
  if (span <= 0) return amountLeft === 0 ? 100 : 0;
  return Math.min(100, Math.max(0, (1 - amountLeft / span) * 100));
}

/** Which turn each segment takes. Where the cart has lost value, they empty from the last one backwards. */
export function getTurns(entries: StepperEntry[], former?: StepperEntry[]) {
  const hasLost = entries.some(({ amountLeft }, index) => amountLeft > (former?.[index]?.amountLeft ?? amountLeft));
  return entries.map((_, index) => (hasLost ? entries.length - 1 - index : index));
}
