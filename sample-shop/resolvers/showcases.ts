import type { Gender, ProductShowcaseDataFragment } from 'core-api';

import type { Context } from '../context';
import { findProduct } from '../data/catalogue';
import { SALE } from '../data/categories';
import { type Text, text } from '../data/text';
import type { Product } from '../data/types';
import type { Target } from '../links';
import { targetLink } from '../records/link';
import { productRecord } from '../records/product';
import { type Department, oneOfEachModel, productsFor, shelfOf } from '../shelves';
import type { Resolvers } from './index';

const titles = {
  similar: text('You may also like', 'Mohlo by se vám líbit', 'Das könnte dir gefallen', 'Mohlo by sa vám páčiť'),
  best: text('Bestsellers', 'Nejprodávanější', 'Bestseller', 'Najpredávanejšie'),
  viewed: text('Recently viewed', 'Naposledy prohlížené', 'Zuletzt angesehen', 'Naposledy prezerané'),
  sales: text('Reduced for you', 'Zlevněno pro vás', 'Für dich reduziert', 'Zlacnené pre vás'),
};

const showcase = (
  context: Context,
  title: Text,
  products: Product[],
  target?: Target,
): ProductShowcaseDataFragment => ({
  title: context.say(title),
  link: target ? targetLink(context, target, context.say(title)) : null,
  products: products.map((product) => productRecord(context, product)),
});

export const departmentFor = (gender: `${Gender}` | null | undefined): Exclude<Department, undefined> =>
  gender === 'FEMALE' ? 'WOMEN' : gender === 'MALE' ? 'MEN' : null;

const isOrderable = ({ variants }: Product) => variants.some(({ online }) => online > 0);

function similarTo({ house }: Context, product: Product) {
  const shelf = shelfOf(product);
  const isForKids = ({ gender }: Product) => gender === 'KIDS';
  const likeness = (other: Product) =>
    Number(other.colourway.colour === product.colourway.colour) +
    Number(other.kind === product.kind) +
    Number(other.brandId === product.brandId) / 2 +
    other.popularity / 2;
  const others = productsFor(house, product.gender)
    .filter(
      (other) => other.lineId !== product.lineId && shelfOf(other) === shelf && isForKids(other) === isForKids(product),
    )
    .filter(isOrderable)
    .sort((one, other) => likeness(other) - likeness(one));
  return oneOfEachModel(others).slice(0, 10);
}

/** Of the brands that the customer follows first. */
function salesFor({ house, customer }: Context, department: Department) {
  const follows = (product: Product) => Number(customer?.brands.includes(product.brandId) ?? false);
  const reduced = productsFor(house, department).filter((product) => product.salePercent > 0 && isOrderable(product));
  return oneOfEachModel([...reduced].sort((one, other) => follows(other) - follows(one))).slice(0, 10);
}

export const showcases: Resolvers = {
  Products: { showcases: () => ({}) },
  ProductShowcases: {
    similar: (_, { productId }: { productId: string }, context) => {
      const product = findProduct(productId);
      return product ? showcase(context, titles.similar, similarTo(context, product)) : null;
    },
    // With `boost` come first the things that the shop has just got in.
    bestsellers: (_, { count, boost }: { count?: number | null; boost?: boolean | null }, context) => {
      const best = oneOfEachModel(productsFor(context.house).filter(isOrderable));
      const isNew = ({ badges }: Product) => Number(badges.some(({ id }) => id === 'new'));
      const boosted = boost ? [...best].sort((one, other) => isNew(other) - isNew(one)) : best;
      return showcase(context, titles.best, boosted.slice(0, count ?? 10));
    },
    recentlyViewed: (_, { productIds }: { productIds: string[] }, context) =>
      showcase(
        context,
        titles.viewed,
        [...new Set(productIds)].flatMap((id) => findProduct(id) ?? []),
      ),
    personalizedSales: (_, { gender }: { gender?: `${Gender}` | null }, context) => {
      const department = departmentFor(gender);
      const id = SALE[department ?? 'UNISEX'];
      return showcase(context, titles.sales, salesFor(context, department), { to: 'category', id, order: 'sale-desc' });
    },
  },
};
