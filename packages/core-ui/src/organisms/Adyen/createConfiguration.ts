import { Config } from 'core-config';
import type { CardConfiguration } from 'core-services';

export const ADYEN_DEFAULT_CONFIGURATION = {
  card: { showStorePaymentField: false },
  dropin: { skipListWhenSinglePaymentMethod: true },
  returnUrl: `${Config.SCHEME}://`,
};

type Wishes = Omit<CardConfiguration, 'returnUrl'> & Partial<CardConfiguration>;

/** The card sheet's settings. Whoever opens it decides about everything but the card form itself. */
export const createConfiguration = ({ amount, card: _, ...wishes }: Wishes): CardConfiguration => ({
  ...ADYEN_DEFAULT_CONFIGURATION,
  ...(amount && { amount: { ...amount } }),
  card: { ...ADYEN_DEFAULT_CONFIGURATION.card },
  ...wishes,
});
