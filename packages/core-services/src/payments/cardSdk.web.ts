import { createStandIn } from '../standIn';
import { CARD_CANCELED } from './cardCanceled';
import type { CardEvents, CardSdk } from './cardSdk.types';
import { hideSampleSheet, showSampleSheet } from './sampleSheet.web';

let opener: CardEvents | undefined;

const fail = (message: string, errorCode: string) => opener?.onError({ message, description: message, errorCode });
const cancel = () => fail('The shopper has closed the sheet', CARD_CANCELED);

/** The sample shop looks for these words in what it is sent. */
const pay = (card: string) => () =>
  opener?.onSubmit({ paymentData: { paymentMethod: { type: 'scheme', encryptedCardNumber: card } } });
const confirm = (result: string) => () => opener?.onAdditionalDetails({ details: { threeDSResult: result } });

export const cardSdk = createStandIn<CardSdk>('card', {
  open: (_methods, { amount }, events) => {
    opener = events;
    const price = amount ? ` ${amount.value / 100} ${amount.currency}` : '';
    showSampleSheet(
      `Card payment${price}`,
      {
        Pay: pay('APPROVED'),
        'Pay with a card that the bank refuses': pay('REFUSED'),
        'Pay with a card that has to be confirmed': pay('CHALLENGE'),
        'Pay with a wrong card number': pay('INVALID'),
        'Let the card service fail': () => fail('The card service is out of order', 'noPaymentMethod'),
        Close: cancel,
      },
      cancel,
    );
  },
  hide: () => {
    opener = undefined;
    hideSampleSheet();
  },
  handle: () =>
    showSampleSheet(
      'Your bank asks',
      { 'Confirm the payment': confirm('CONFIRMED'), 'Refuse the payment': confirm('REFUSED'), Close: cancel },
      cancel,
    ),
});
