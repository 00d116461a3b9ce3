import type { TrendingProductDataFragment, TrendingQuery } from 'core-api';

import type { Context } from '../context';
import { randomFrom } from '../data/random';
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

/** Two Londons: the slug of one stands inside the other's. */
const PLACES: (Entry & { flag: string })[] = [
  { slug: 'europe', title: text('Europe', 'Evropa', 'Europa', 'Európa'), flag: 'EU' },
  { slug: 'prague', title: text('Prague', 'Praha', 'Prag', 'Praha'), flag: 'CZ' },
  { slug: 'berlin', title: text('Berlin'), flag: 'DE' },
  { slug: 'london', title: text('London', 'Londýn', 'London', 'Londýn'), flag: 'GB' },
  { slug: 'east-london', title: text('East London', 'Východní Londýn', 'East London', 'Východný Londýn'), flag: 'GB' },
];

/** Each group is a section of the shop, by the number of its hundred. */
const GROUPS: (Entry & { section: string })[] = [
  { slug: 'sneakers', title: text('Shoes', 'Boty', 'Schuhe', 'Topánky'), section: '61' },
  { slug: 'clothing', title: text('Clothing', 'Oblečení', 'Kleidung', 'Oblečenie'), section: '62' },
  { slug: 'accessories', title: text('Accessories', 'Doplňky', 'Accessoires', 'Doplnky'), section: '63' },
];

const CHART = 20;

/** The app compares these two: a smaller `previousPosition` counts as a rise, a larger one as a fall, none as new. */
function movement(position: number, random: ReturnType<typeof randomFrom>) {
  const streakDays = random.between(2, 9);
  switch (position % 4) {
    case 0:
      return { previousPosition: null, streakDays: 1 };
    case 1:
      return { previousPosition: streakDays, streakDays };
    case 2:
      return { previousPosition: streakDays - 1, streakDays };
    default:
      return { previousPosition: streakDays + random.between(1, 8), streakDays };
  }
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
      const place = PLACES.find(({ slug }) => slug === (placeSlug || 'europe'));
      const group = GROUPS.find(({ slug }) => slug === (groupSlug || 'sneakers'));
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
