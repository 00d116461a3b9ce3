export interface CardFailure {
  message: string;
  description: string;
  /** `CARD_CANCELED` when the shopper has closed the sheet. */
  errorCode: string;
}

export interface CardEvents {
  /** The shopper pays. The sheet waits for `hide`, or for `handle` with a further step. */
  onSubmit: (event: { paymentData: unknown }) => void;
  /** The further step is done. The sheet waits for `hide`. */
  onAdditionalDetails: (details: unknown) => void;
  onComplete: (result: unknown) => void;
  onError: (failure: CardFailure) => void;
}

export interface CardConfiguration {
  /** In the currency's smallest unit. */
  amount?: { currency: string; value: number };
  clientKey: string;
  environment: string;
  countryCode?: string;
  locale?: string;
  returnUrl: string;
  card?: { showStorePaymentField?: boolean };
  dropin?: { skipListWhenSinglePaymentMethod?: boolean };
  applepay?: { merchantID: string; merchantName: string };
}

export type CardSdk = {
  /** Shows the provider's sheet with the methods that the shop's server gave. Its events reach nobody but these. */
  open(paymentMethods: unknown, configuration: CardConfiguration, events: CardEvents): void;
  /** Closes the sheet, which tells nobody anything from then on. */
  hide(isPaid: boolean, message: string): void;
  /** Has the sheet do the further step that the server asks for. */
  handle(action: unknown): void;
};
