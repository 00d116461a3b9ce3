import type { TrendingProductDataFragment, TrendingQuery } from 'core-api';

import type { Context } from '../context';
import { type Random, randomFrom } from '../data/random';
import { type Text, text } from '../data/text';
import { anglesOf } from '../pictures/addresses';
import { productLink, targetLink } from '../records/link';
import { pictures } from '../records/product';
import { oneOfEachModel, productsFor, shelfOf } from '../shelves';
import type { Resolvers } from './index';

interface Entry {
  slug: string;
  title: Text;
}

/** Two Londons: the slug of the second stands inside the first one's. */
const PLACES: (Entry & { flag: string })[] = [
  { slug: 'europe', title: text('Europe', 'Evropa', 'Europa', 'Európa'), flag: 'EU' },
  { slug: 'prague', title: text('Prague', 'Praha', 'Prag', 'Praha'), flag: 'CZ' },
  { slug: 'berlin', title: text('Berlin'), flag: 'DE' },
  { slug: 'east-london', title: text('East London', 'Východní Londýn', 'East London', 'Východný Londýn'), flag: 'GB' },
  { slug: 'london', title: text('London', 'Londýn', 'London', 'Londýn'), flag: 'GB' },
];

/** Each group is a section of the shop, by the number of its hundred. */
const GROUPS: (Entry & { section: string })[] = [
  { slug: 'sneakers', title: text('Shoes', 'Boty', 'Schuhe', 'Topánky'), section: '61' },
  { slug: 'clothing', title: text('Clothing', 'Oblečení', 'Kleidung', 'Oblečenie'), section: '62' },
  { slug: 'accessories', title: text('Accessories', 'Doplňky', 'Accessoires', 'Doplnky'), section: '63' },
];

const CHART = 20;

/**
 * The app draws an arrow up when `previousPosition` is below `streakDays`, and down when it is above. The figures are such
 * that what has risen gets the arrow up.
 */
function movement(position: number, random: Random) {
  const isNew = position % 5 === 0;
  const isResting = position % 5 === 1;
  if (isNew) return { previousPosition: null, streakDays: 1 };
  if (isResting) return { previousPosition: position, streakDays: position };
  const hasFallen = position > 2 && position % 2 === 0;
  const previousPosition = hasFallen ? random.between(2, position - 1) : position + random.between(1, 6);
  const streakDays = hasFallen ? random.between(1, previousPosition - 1) : previousPosition + random.between(1, 6);
  return { previousPosition, streakDays };
}

/** Every place has its own favourites; the order stays the same all day. */
function chartOf(context: Context, place: string, section: string): TrendingProductDataFragment[] {
  const random = randomFrom(`${context.house} ${place} ${section}`);
  return oneOfEachModel(productsFor(context.house).filter((product) => shelfOf(product)?.startsWith(section)))
    .map((product) => ({ product, heat: product.popularity + random.next() }))
    .sort((one, other) => other.heat - one.heat)
    .slice(0, CHART)
    .map(({ product }, index) => ({
      id: product.id,
      title: product.fullName.replace(/ ‘.*/, ''),
      colorway: product.colourway.name,
      image: pictures(context, product, anglesOf(product.kind)[0] ?? 'front'),
      position: index + 1,
      ...movement(index + 1, random),
      link: productLink(context, product),
    }));
}

type Trending = NonNullable<NonNullable<TrendingQuery['products']>['trending']>;

export const trending: Resolvers = {
  Products: {
    trending: (
      _,
      { placeSlug, groupSlug }: { placeSlug?: string | null; groupSlug?: string | null },
      context,
    ): Trending | null => {
      const { origin, say } = context;
      // Old links name places that have no chart any more.
      const place = PLACES.find(({ slug }) => slug === placeSlug) ?? PLACES[0];
      const group = GROUPS.find(({ slug }) => slug === groupSlug) ?? GROUPS[0];
      if (!place || !group) return null;
      const link = (placeId: string, groupId: string, title: Text, image?: string) =>
        targetLink(context, { to: 'trending', id: `${placeId}/${groupId}` }, say(title), image);
      return {
        title: say(text('The chart', 'Žebříček', 'Die Charts', 'Rebríček')),
        description: say(
          text(
            'What people look at, put into carts and fight over today',
            'Na co se dnes lidé dívají, co dávají do košíků a o co se přetahují',
            'Was die Leute heute ansehen, einpacken und sich wegschnappen',
            'Na čo sa dnes ľudia pozerajú, čo dávajú do košíkov a o čo sa preťahujú',
          ),
        ),
        places: PLACES.map(({ slug, title, flag }) => link(slug, group.slug, title, `${origin}/img/flag/${flag}.png`)),
        groups: GROUPS.map(({ slug, title }) => link(place.slug, slug, title)),
        products: chartOf(context, place.slug, group.section),
      };
    },
  },
};
