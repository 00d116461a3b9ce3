import type { CarrierDataFragment, CountryDataFragment, PaymentDataFragment } from 'core-api';

/** One choice of the checkout, as its card shows it. */
export interface CardOptionItem {
  id: string;
  name: string;
  variant: 'carrier' | 'payment' | 'countries';
  description?: string | null;
  amount?: number | null;
  currency?: string | null;
  /** The address of its logo. */
  iconName?: string | null;
  /** The network of its pickup points: a carrier with one needs a place to be chosen. */
  pickupPointCarrier?: string | null;
  taxInfo?: string | null;
  isoCode?: string | null;
}

export const createCarrier = (carrier?: CarrierDataFragment | null): CardOptionItem => ({
  id: carrier?.id ?? '',
  name: carrier?.name ?? '',
  description: carrier?.deliveryDate,
  amount: carrier?.priceMoney?.amount,
  currency: carrier?.priceMoney?.currency,
  iconName: carrier?.icon,
  pickupPointCarrier: carrier?.pickupPointCarrier,
  taxInfo: carrier?.taxInfo,
  variant: 'carrier',
});

export const createPayment = (payment?: PaymentDataFragment | null): CardOptionItem => ({
  id: payment?.id ?? '',
  name: payment?.title ?? '',
  description: payment?.description,
  amount: payment?.priceMoney?.amount,
  currency: payment?.priceMoney?.currency,
  iconName: payment?.icon,
  variant: 'payment',
});

export const createCountry = (country?: CountryDataFragment | null): CardOptionItem => ({
  id: 'country',
  name: country?.name ?? '',
  isoCode: country?.isoCode,
  variant: 'countries',
});
