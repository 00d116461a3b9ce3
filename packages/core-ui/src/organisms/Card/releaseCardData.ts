import type { RaffleProductDataFragment } from 'core-api';
import { pickImageByPixelRatio } from 'core-utils';

/** A limited release, as cards show it. */
export interface ReleaseCardData {
  id?: string | null;
  title?: string | null;
  subtitle?: string | null;
  status?: string | null;
  closedAt?: string | null;
  launchDate?: string | null;
  sku?: string | null;
  value?: number | null;
  currency?: string | null;
  image?: string;
}

export const mapRafflesDataToRaffle = (raffle: RaffleProductDataFragment): ReleaseCardData => ({
  id: raffle.id,
  title: raffle.title,
  subtitle: raffle.subtitle,
  status: raffle.status,
  closedAt: raffle.closedAt,
  launchDate: raffle.openedAt,
  sku: raffle.code,
  value: raffle.price?.amount,
  currency: raffle.price?.currency,
  image: pickImageByPixelRatio(raffle.images?.[0]),
});
