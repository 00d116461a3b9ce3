/*
 * Puts together the homepage for a house and, if one is given, a department. The editors' lists
 * below fix what is put forward and in which order, and each helper drops the entries that the
 * department does not have. Newest products and coming gift events are worked out from the data at
 * the time of the request.
 */
import type { BrandIconDataFragment, CategoryTileDataFragment } from 'core-api';

import type { Context } from '../context';
import { categories } from '../data/catalogue';
import { hasSlips } from '../data/features';
import { type GiftEvent, giftEventsFrom, nextDateOf } from '../data/giftEvents';
import type { Shelf } from '../data/kinds';
import type { House } from '../data/types';
import { brandPicture, categoryPicture, scenePicture } from '../pictures/addresses';
import { shopUrl } from '../records/link';
import { productRecord } from '../records/product';
import { brandsFor, type Department, departmentOf, oneOfEachModel, productsFor } from '../shelves';
import type { Resolvers } from './index';

/** What the editors put forward; a department shows those that it has. */
const SHELVES: Record<House, Shelf[]> = {
  trovana: ['sneakers', 'hoodies', 'running', 'jackets', 'boots', 'tshirts', 'bags', 'headwear'],
  lumisse: ['dresses', 'sneakers', 'activewear', 'jackets', 'bags', 'eyewear', 'trousers', 'watches'],
};

/**
 * Brand ids by priority. The list for trovana has more than fit, so later ids move up when earlier
 * brands are not sold in the department.
 */
const BRANDS: Record<House, string[]> = {
  trovana: ['101', '102', '103', '105', '104', '106', '123', '111', '108', '107', '109', '112', '122', '116', '118'],
  lumisse: ['114', '113', '105', '115', '110', '120', '121', '117', '101'],
};
const MOST_BRANDS = 9;

/**
 * Category slugs are made of the department's slug, a slash and the shelf, so a shelf without such
 * a category yields no tile.
 */
function categoryTiles(context: Context, department: Department): CategoryTileDataFragment[] {
  const { slug } = departmentOf(department);
  return SHELVES[context.house].flatMap((shelf) => {
    const category = categories.find((candidate) => candidate.slug === `${slug}/${shelf}`);
    if (!category) return [];
    return {
      id: category.id,
      name: context.say(category.name),
      image: `${context.origin}${categoryPicture(category.id)}`,
      url: shopUrl(context, `category/${category.id}`),
    };
  });
}

function brandTiles({ house, origin }: Context, department: Department): BrandIconDataFragment[] {
  // A map by id lets the loop below follow the editors' order and not that of `brandsFor`. The cut
  // to nine comes last, so a brand that is not sold does not take up a place.
  const sold = new Map(brandsFor(house, department).map((brand) => [brand.id, brand]));
  return BRANDS[house]
    .flatMap((id) => {
      const brand = sold.get(id);
      return brand ? { id, slug: brand.slug, image: `${origin}${brandPicture(id)}` } : [];
    })
    .slice(0, MOST_BRANDS);
}

function latestProducts(context: Context, department: Department) {
  // The filter makes a new array, so sorting it in place leaves the list from `productsFor` alone.
  // Comparing `releasedAt` as text gives newest first as long as the dates are written year first.
  const newest = productsFor(context.house, department)
    .filter(({ isVoucher }) => !isVoucher)
    .sort((one, other) => other.releasedAt.localeCompare(one.releasedAt));
  // Models are reduced before the cut. The other way round, ten colours of one shoe would leave a
  // single tile.
  return oneOfEachModel(newest)
    .slice(0, 10)
    .map((product) => productRecord(context, product));
}

/**
 * The event's name serves as id too, and it is what the gift guide query looks an event up by.
 */
const eventRecord = ({ say, origin }: Context, event: GiftEvent) => ({
  id: event.name,
  name: event.name,
  title: say(event.title),
  description: say(event.description),
  icon: `${origin}${scenePicture(event.scene)}`,
  date: nextDateOf(event).toISOString(),
});

export const home: Resolvers = {
  Query: {
    // The parts are functions, so nothing is computed for a part until it is called.
    homepage: (_, { gender }: { gender?: Department }, context) => ({
      brands: () => brandTiles(context, gender),
      categories: () => categoryTiles(context, gender),
      latestProducts: () => latestProducts(context, gender),
      upcomingGiftGuideEvents: () => {
        // The list is taken as already in order of date. In a shop with slips the second event
        // keeps its id, title and date and loses its name, which a client would need to ask for
        // the guide.
        const [next, later] = giftEventsFrom().map((event) => eventRecord(context, event));
        // One shop announces an event before it has a guide.
        return hasSlips(context.shop.code) ? [next, { ...later, name: null }] : [next];
      },
    }),
  },
};
