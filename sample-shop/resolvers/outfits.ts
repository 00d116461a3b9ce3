import type { Gender, OutfitDataFragment, OutfitListingInput, OutfitProductDataFragment } from 'core-api';

import type { Context } from '../context';
import { findBrand, findProduct, samples } from '../data/catalogue';
import { type ColourId, colours } from '../data/colours';
import { hasSlips } from '../data/features';
import { findOutfit, type Outfit, outfitsWith } from '../data/outfits';
import { randomFrom } from '../data/random';
import { type Text, text } from '../data/text';
import type { Product } from '../data/types';
import { pageOf } from '../listing/listing';
import { outfitPicture } from '../pictures/addresses';
import { productPath, shopUrl, targetAction, targetLink } from '../records/link';
import { coverOf, productRecord } from '../records/product';
import { outfitsFor, productsFor, productsOf } from '../shelves';
import type { Resolvers } from './index';
import { departmentFor } from './showcases';

const PAGE = 10;

const title = text('Get inspired', 'Nechte se inspirovat', 'Lass dich inspirieren', 'Nechajte sa inšpirovať');

const pieceRecord = (context: Context, product: Product, similar: boolean): OutfitProductDataFragment => ({
  id: product.id,
  image: coverOf(context, product),
  url: shopUrl(context, productPath(product)),
  similar,
  product: productRecord(context, product),
});

type OutfitRecord = Omit<OutfitDataFragment, 'products'> & {
  products: (input: { withMainProduct?: boolean | null }) => OutfitProductDataFragment[];
};

function outfitRecord(context: Context, outfit: Outfit): OutfitRecord {
  // Where editors are in a hurry the second outfit lacks its picture and the third its address.
  const [, second, third] = hasSlips(context.shop.code) ? outfitsFor(context.house) : [];
  return {
    id: outfit.id,
    image: outfit === second ? null : `${context.origin}${outfitPicture(outfit.id)}`,
    url: outfit === third ? null : targetAction(context, { to: 'outfit', id: outfit.id }).url,
    products: ({ withMainProduct }) =>
      outfit.pieces.slice(withMainProduct === false ? 1 : 0).flatMap(({ productId, isSimilar }) => {
        const product = findProduct(productId);
        return product ? pieceRecord(context, product, isSimilar) : [];
      }),
  };
}

const showcase = (context: Context, outfits: Outfit[]) => ({
  title: context.say(title),
  link: targetLink(context, { to: 'outfits' }, context.say(title)),
  outfits: outfits.map((outfit) => outfitRecord(context, outfit)),
});

interface OutfitFilter {
  type: string;
  name: Text;
  idsOf: (outfit: Outfit) => string[];
  nameOf: (id: string, context: Context) => string;
}

const genders: Record<string, Text> = {
  male: text('Men', 'Muži', 'Herren', 'Muži'),
  female: text('Women', 'Ženy', 'Damen', 'Ženy'),
  kids: text('Kids', 'Děti', 'Kinder', 'Deti'),
};

const filters: OutfitFilter[] = [
  {
    type: 'GENDER',
    name: text('For', 'Pro', 'Für', 'Pre'),
    idsOf: ({ gender }) => [{ MEN: 'male', WOMEN: 'female', KIDS: 'kids' }[gender]],
    nameOf: (id, { say }) => say(genders[id] ?? title),
  },
  {
    type: 'MANUFACTURER',
    name: text('Brand', 'Značka', 'Marke', 'Značka'),
    idsOf: (outfit) => productsOf(outfit).map(({ brandId }) => brandId),
    nameOf: (id) => findBrand(id)?.name ?? id,
  },
  {
    type: 'COLOR',
    name: text('Colour', 'Barva', 'Farbe', 'Farba'),
    idsOf: (outfit) => productsOf(outfit).map(({ colourway }) => colourway.colour),
    nameOf: (id, { say }) => say(colours[id as ColourId]),
  },
];

function listing(context: Context, input: OutfitListingInput | null | undefined) {
  const chosen = (type: string) =>
    (input?.filters ?? []).filter((filter) => filter.type === type).flatMap(({ values }) => values);
  const all = outfitsFor(context.house);
  const keep = (except?: OutfitFilter) =>
    all.filter((outfit) =>
      filters.every((filter) => {
        const values = filter === except ? [] : chosen(filter.type);
        return values.length === 0 || filter.idsOf(outfit).some((id) => values.includes(id));
      }),
    );
  const kept = keep();
  const { items, nextPage } = pageOf(kept, input?.page, PAGE);
  return {
    total: kept.length,
    nextPage,
    url: targetAction(context, { to: 'outfits' }).url,
    items: items.map((outfit) => outfitRecord(context, outfit)),
    filters: filters.map((filter) => {
      const { type, name, idsOf, nameOf } = filter;
      const ids = keep(filter).flatMap((outfit) => [...new Set(idsOf(outfit))]);
      const values = chosen(type);
      const options = [...new Set([...all.flatMap(idsOf)])].filter((id) => ids.includes(id) || values.includes(id));
      return {
        type,
        name: context.say(name),
        items: options
          .map((id) => ({
            id,
            name: nameOf(id, context),
            count: ids.filter((other) => other === id).length,
            selected: values.includes(id),
          }))
          .sort((one, other) => (type === 'GENDER' ? 0 : one.name.localeCompare(other.name, context.shop.language))),
      };
    }),
  };
}

const SECTIONS = [1, 2, 3];

/** One thing from each of the other sections, so that shoes come with something to wear and to carry. */
function fitting(context: Context, product: Product, gender: `${Gender}` | null | undefined) {
  const random = randomFrom(`${product.id} ${gender}`);
  const department = departmentFor(gender) ?? (product.gender === 'KIDS' ? 'KIDS' : null);
  const sectionOf = ({ hierarchy }: Product) => Number(hierarchy[1]?.[1] ?? 0);
  const offer = productsFor(context.house, department).filter(({ isVoucher }) => !isVoucher);
  return SECTIONS.filter((section) => section !== sectionOf(product)).flatMap((section) => {
    const things = offer.filter((other) => sectionOf(other) === section && other.lineId !== product.lineId);
    const start = random.between(0, Math.max(0, things.length - 3));
    return things.slice(start, start + 3);
  });
}

export const outfits: Resolvers = {
  Query: { outfits: () => ({}) },
  Outfits: {
    showcases: () => ({}),
    detail: (_, { id }: { id: string }, context) => {
      const outfit = findOutfit(id);
      return outfit ? outfitRecord(context, outfit) : null;
    },
    byMainProduct: (_, { productId }: { productId: string }, context) => {
      const outfit = outfitsFor(context.house).find(({ pieces }) => pieces[0]?.productId === productId);
      return outfit ? outfitRecord(context, outfit) : null;
    },
    fitProduct: (_, { id, gender }: { id: string; gender?: `${Gender}` | null }, context) => {
      const product = findProduct(id);
      if (!product) return null;
      // One product is said to go with itself, too.
      const others = [...(id === samples.withEveryBanner ? [product] : []), ...fitting(context, product, gender)];
      const products = others.map((other) => pieceRecord(context, other, false));
      return { id, image: coverOf(context, product), products };
    },
    listing: (_, { input }: { input?: OutfitListingInput | null }, context) => listing(context, input),
  },
  OutfitShowcases: {
    byProduct: (_, { id }: { id: string }, context) => {
      const sold = outfitsFor(context.house);
      return showcase(
        context,
        outfitsWith(id).filter((outfit) => sold.includes(outfit)),
      );
    },
    byTrovana: (_, { gender }: { gender?: `${Gender}` | null }, context) => {
      const department = departmentFor(gender);
      const all = outfitsFor(context.house);
      const own = all.filter((outfit) => outfit.gender === department);
      const worn = own.length > 0 ? own : all;
      // Men's, women's and children's outfits in turn when nobody said whose.
      const rank = (outfit: Outfit) => worn.filter((other) => other.gender === outfit.gender).indexOf(outfit);
      return showcase(context, [...worn].sort((one, other) => rank(one) - rank(other)).slice(0, PAGE));
    },
  },
};
