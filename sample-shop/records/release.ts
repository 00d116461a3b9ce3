/*
 * Turns a release from the shop's data into the record that the app's API hands out. Opening and
 * closing are kept as day offsets from `world.startedAt`; one helper makes times of them, and both
 * the status and the printed dates rest on it. A status set on the release itself overrides the
 * clock, so it can differ from what the dates say.
 */
import type { RaffleProductDataFragment } from 'core-api';

import { sumIn } from '../cart/totals';
import type { Context } from '../context';
import { type Release, releaseSizes } from '../data/releases';
import { text } from '../data/text';
import { releasePicture } from '../pictures/addresses';
import { DAY } from '../time';
import { shopUrl } from './link';
import { money } from './money';

/**
 * Null stays null, so that each caller chooses what a missing day means. An offset of 2 gives the
 * start of the world plus two days.
 */
const timeOf = ({ world }: Context, days: number | null) => (days === null ? null : world.startedAt + days * DAY);

const isoTime = (time: number | null) => (time === null ? null : new Date(time).toISOString());

/** Opens and closes by the clock. */
export function releaseStatus(context: Context, { status, opensIn, closesIn }: Release) {
  if (status !== undefined) return status;
  const now = Date.now();
  // Opening is tested first, so a release that hasn't opened is COMING whatever its closing day.
  if ((timeOf(context, opensIn) ?? 0) > now) return 'COMING';
  // Without a closing day the end is infinitely far off and the release stays OPEN. At the very
  // millisecond of closing it is CLOSED.
  return (timeOf(context, closesIn) ?? Number.POSITIVE_INFINITY) > now ? 'OPEN' : 'CLOSED';
}

function releasePictures({ origin }: Context, { product, pictures, hasLargePicturesOnly }: Release) {
  return Array.from({ length: pictures }, (_, index) => {
    const address = `${origin}${releasePicture(product.id, index)}`;
    return { small: address, medium: hasLargePicturesOnly ? null : address, large: address };
  });
}

export function releaseRecord(context: Context, release: Release): RaffleProductDataFragment {
  const { shop, say } = context;
  const { id, product, pairs, euros, isBare } = release;
  // Each size gets the same number of pieces, rounded up: 100 pairs give ceil(100 / 14) = 8.
  return {
    id,
    slug: `release-${id}`,
    code: isBare ? null : product.sku,
    title: product.fullName.replace(/ ‘.*/, ''),
    subtitle: product.colourway.name,
    images: releasePictures(context, release),
    price: euros === null ? null : money(sumIn(shop, euros), shop),
    description: isBare
      ? null
      : say(
          text(
            `Only ${pairs} pairs were made. Register, and we draw who may buy one.`,
            `Vzniklo jen ${pairs} párů. Zaregistrujte se a vylosujeme, kdo si je může koupit.`,
            `Es gibt nur ${pairs} Paar. Melde dich an, und wir losen aus, wer eines kaufen darf.`,
            `Vzniklo len ${pairs} párov. Zaregistrujte sa a vyžrebujeme, kto si ich môže kúpiť.`,
          ),
        ),
    status: releaseStatus(context, release),
    openedAt: isoTime(timeOf(context, release.opensIn)),
    publishedAt: isoTime(timeOf(context, release.opensIn - 7)),
    closedAt: isoTime(timeOf(context, release.closesIn)),
    headliner: release.isHeadliner,
    sizeSet: {
      kind: 'SHOES',
      sizes: releaseSizes(release).map((size) => ({ ...size, ean: null, pieces: Math.ceil(pairs / 14) })),
    },
    url: isBare ? null : shopUrl(context, `release/${id}`),
  };
}
