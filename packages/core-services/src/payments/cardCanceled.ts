/** The `errorCode` of a card sheet that the shopper has closed. */
export const CARD_CANCELED = 'canceled';
