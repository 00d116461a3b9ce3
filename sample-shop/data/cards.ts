/**
 * What a sample payment leads to, by a word anywhere in what the card's, the wallet's or the lender's sheet sends:
 * "REFUSED" is turned down, "CHALLENGE" asks for a further step first, "INVALID" names a wrong field.
 */
export type CardOutcome = 'authorised' | 'challenge' | 'invalid' | 'refused';

export function judgeCard(data: string): CardOutcome {
  if (data.includes('REFUSED')) return 'refused';
  if (data.includes('CHALLENGE')) return 'challenge';
  return data.includes('INVALID') ? 'invalid' : 'authorised';
}

/** The further step, in the card provider's form. */
export const CHALLENGE = {
  type: 'threeDS2',
  subtype: 'challenge',
  token: 'sample-challenge',
  paymentMethodType: 'scheme',
};

export const CARD_METHODS = [
  { type: 'scheme', name: 'Cards', brands: ['visa', 'mc', 'amex'] },
  { type: 'applepay', name: 'Apple Pay', brands: [] },
];

/** Nobody's key, in the form without which the provider's sheet doesn't open on Android: 32 characters follow. */
export const CARD_CLIENT_KEY = `test_${'SAMPLE00'.repeat(4)}`;
