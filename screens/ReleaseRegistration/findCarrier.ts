import type { RaffleCountryDataFragment } from 'core-api';

export interface Carrier {
  amount?: number | null;
  currency?: string | null;
  name?: string | null;
}

/** Who brings the product there. A country without carriers is still one that the release is sent to. */
export function findCarrier(countries: RaffleCountryDataFragment[] | undefined, isoCode: unknown): Carrier | undefined {
  const country = isoCode ? countries?.find((candidate) => candidate.isoCode === isoCode) : undefined;
  if (!country) return undefined;
  const [carrier] = country.carriers ?? [];
  return { amount: carrier?.price?.amount, currency: carrier?.price?.currency, name: carrier?.name };
}
