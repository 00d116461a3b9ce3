/*
 * Builds the whole sample catalogue once, as the module loads, with one product for each colour of
 * each line. A product's varying details are drawn from a generator made from its id, then
 * overridden by a special case if there is one, and only then does it get badges and categories. A
 * second pass links partner models, which needs all products to exist. Last, the category tree is
 * trimmed to the ids that products use, and the finders read the finished data.
 */
import { brands } from './brands';
import { type Category, categoryTree, NEW_ARRIVALS, pathTo, SALE } from './categories';
import { colourwayNamed } from './colours';
import { kinds } from './kinds';
import { type Line, lines } from './lines';
import { materials } from './materials';
import { type Random, randomFrom } from './random';
import { reviewsFor } from './reviews';
import { sizesFor, sizeTypeOf } from './sizes';
import { type Case, careBundle, cases, seasonVoucher, sockBundle } from './special';
import { LANGUAGES, type Text, text } from './text';
import type { Badge, Gender, House, Product, Variant } from './types';

const BADGES = {
  new: { id: 'new', text: text('New', 'Novinka', 'Neu', 'Novinka'), colour: '#141414' },
  exclusive: { id: 'exclusive', text: text('Only here', 'Jen u nás', 'Nur hier', 'Len u nás'), colour: '#b3294e' },
  recycled: { id: 'recycled', text: text('Recycled', 'Recyklované', 'Recycelt', 'Recyklované'), colour: '#2c7a4b' },
  appOnly: {
    id: 'app',
    text: text('App only', 'Jen v aplikaci', 'Nur in der App', 'Len v aplikácii'),
    colour: '#2f5fd0',
  },
} satisfies Record<string, Badge>;

/**
 * Date.UTC counts months from zero, so this is 3 March 2025 and the next line is 18 December 2026.
 */
const FIRST_RELEASE = Date.UTC(2025, 2, 3);
const LAST_RELEASE = Date.UTC(2026, 11, 18);
/**
 * Compared as text with releasedAt, which works because both are written year first with two-digit
 * months and days.
 */
const NEW_SINCE = '2026-10-01';

/**
 * The departments that list a product of each gender. A unisex product appears under men and women
 * as well, but not under kids.
 */
const DEPARTMENTS: Record<Gender, Gender[]> = {
  MEN: ['MEN', 'UNISEX'],
  WOMEN: ['WOMEN', 'UNISEX'],
  KIDS: ['KIDS', 'UNISEX'],
  UNISEX: ['MEN', 'WOMEN', 'UNISEX'],
};

/** Trovana sells everything; Lumisse leaves out what is cut for men and for children, and the skate ramp. */
function housesOf({ gender, kind }: Line): House[] {
  const isFashion = gender === 'WOMEN' || (gender === 'UNISEX' && kind !== 'skate' && kind !== 'trail');
  return isFashion ? ['trovana', 'lumisse'] : ['trovana'];
}

/**
 * Makes one variant per size. stock replaces the drawn quantities by position, and its last number
 * serves any further sizes: [3, 0] gives 3, 0, 0, 0. An isDelayed of true marks every size, even a
 * sold-out one.
 */
function variantsOf(productId: string, line: Line, random: Random, stock?: number[], isDelayed = false): Variant[] {
  return sizesFor(sizeTypeOf(line.kind, line.gender), line.gender).map((size, index): Variant => {
    const lot = random.next();
    // With even draws from 0 to 1, about 12 % of sizes are sold out, 14 % are scarce and the rest
    // are well stocked.
    const drawn = lot < 0.12 ? 0 : lot < 0.26 ? random.between(1, 4) : random.between(5, 40);
    const online = stock ? (stock[index] ?? stock.at(-1) ?? 0) : drawn;
    // For product 101011 the first size becomes 10101101, and padding that to ten digits gives the
    // ean 8590010101101.
    const number = `${productId}${String(index + 1).padStart(2, '0')}`;
    return {
      id: number,
      ean: `859${number.padStart(10, '0')}`,
      sizeId: size.id,
      sizes: size.sizes,
      online,
      total: online + (online > 0 ? random.between(0, 6) : 0),
      isDelayed: isDelayed || (online > 4 && random.chance(0.04)),
    };
  });
}

function describe({ kind, materialId }: Line): Text {
  const [first, second] = [kinds[kind].story, materials[materialId].story];
  // LANGUAGES has to run English, Czech, German, Slovak, because the results are unpacked and
  // handed to text by position.
  const [en, cs, de, sk] = LANGUAGES.map((language) => `${first[language]} ${second[language]}`);
  return text(en ?? '', cs ?? '', de ?? '', sk ?? '');
}

function badgesOf(product: Product, random: Random): Badge[] {
  const badges: Badge[] = [];
  if (product.releasedAt >= NEW_SINCE) badges.push(BADGES.new);
  if (product.isMobileAppOnly) badges.push(BADGES.appOnly);
  if (random.chance(0.08)) badges.push(BADGES.exclusive);
  if (product.materialId === 'nylon' || product.materialId === 'mesh') badges.push(BADGES.recycled);
  // The order of the pushes is the ranking: a new, app-only product in mesh keeps those two badges
  // and loses the recycled one.
  return badges.slice(0, 2);
}

function categoriesOf(product: Product): string[] {
  // A MEN sneaker on sale that is older than NEW_SINCE gets 3000, 3100, 3101, 3900, then 6000,
  // 6100, 6101, 6900.
  return DEPARTMENTS[product.gender].flatMap((department) => [
    ...pathTo(department, kinds[product.kind].shelf),
    ...(department !== 'UNISEX' && product.releasedAt >= NEW_SINCE ? [NEW_ARRIVALS[department]] : []),
    ...(product.salePercent > 0 ? [SALE[department]] : []),
  ]);
}

const brandNames = new Map(brands.map(({ id, name }) => [id, name]));

function createProduct(line: Line, colourName: string, place: number): Product {
  // The colour's place is part of the id, so inserting a colour in the middle of a line renumbers
  // the ones after it.
  const id = `${line.id}${place + 1}`;
  const random = randomFrom(id);
  const special = cases.find(({ lineId, colourway }) => lineId === line.id && colourway === colourName);
  // stock and isDelayed describe variants, so they are taken out before the rest is spread over
  // the product.
  const { stock, isDelayed, ...change } = special?.change ?? {};
  const name = `${line.name} ‘${colourName}’`;
  // The power of 0.7 leans towards late dates: a draw of 0.5 lands about 0.62 of the way through
  // the span.
  const released = FIRST_RELEASE + random.next() ** 0.7 * (LAST_RELEASE - FIRST_RELEASE);
  const isGiftCard = line.kind === 'giftcard';
  // Fields draw from the generator in the order written, so moving one or adding a draw shifts the
  // values after it. change is spread last and therefore wins.
  const product: Product = {
    id,
    sku: `${line.brandId}-${line.id.slice(3)}${String.fromCharCode(65 + place)}`,
    brandId: line.brandId,
    kind: line.kind,
    lineId: line.id,
    name,
    fullName: `${brandNames.get(line.brandId)} ${name}`,
    colourway: colourwayNamed(colourName),
    gender: line.gender,
    houses: housesOf(line),
    materialId: line.materialId,
    description: describe(line),
    sizeType: sizeTypeOf(line.kind, line.gender),
    variants: variantsOf(id, line, random, isGiftCard ? [999] : stock, isDelayed),
    euros: line.euros,
    salePercent: !isGiftCard && random.chance(0.36) ? random.pick([10, 15, 20, 20, 25, 30, 30, 40, 50]) : 0,
    voucher: !isGiftCard && random.chance(0.1) ? seasonVoucher : null,
    badges: [],
    reviews: reviewsFor(id, random),
    bundles: line.kind === 'sock' ? [sockBundle] : random.chance(0.06) ? [careBundle] : [],
    hierarchy: pathTo(line.gender, kinds[line.kind].shelf),
    categoryIds: [],
    colourIds: line.colours.map((_, index) => `${line.id}${index + 1}`).filter((other) => other !== id),
    linkedProductId: null,
    releasedAt: new Date(released).toISOString().slice(0, 10),
    popularity: random.next(),
    hasVideo: false,
    hasCoverWoman: line.gender !== 'MEN' && line.gender !== 'KIDS',
    isCustomizable: false,
    isMobileAppOnly: false,
    isVoucher: isGiftCard,
    ...change,
  };
  // Badges and categories wait until change is applied, since it may replace the release date, the
  // sale or the app-only flag they depend on.
  product.badges = badgesOf(product, random);
  product.categoryIds = categoriesOf(product);
  return product;
}

export const products: Product[] = lines.flatMap((line) =>
  line.colours.map((colour, place) => createProduct(line, colour, place)),
);

const byId = new Map(products.map((product) => [product.id, product]));

export const findProduct = (id: string) => byId.get(id);

/** Models that a shopper of the one may also want as the other: the same shoe for children, the other department, or on a thicker sole. */
const LINKED_LINES = [
  ['10101', '10105'],
  ['10201', '10202'],
  ['10302', '10303'],
  ['10501', '10502'],
  ['10701', '10702'],
  ['11101', '11102'],
  ['12301', '12303'],
] as const;

for (const [one, other] of LINKED_LINES) {
  for (const product of products.filter(({ lineId }) => lineId === one || lineId === other)) {
    const partners = products.filter(({ lineId }) => lineId === (product.lineId === one ? other : one));
    // Prefers the same colourway, compared by identity, and otherwise takes the first colour of
    // the other line.
    const partner = partners.find(({ colourway }) => colourway === product.colourway) ?? partners[0];
    product.linkedProductId = partner?.id ?? null;
  }
}

/** The product that shows each rare case, by the case's name. */
export const samples = Object.fromEntries(
  cases.map(({ name, lineId, colourway }) => [
    name,
    products.find((product) => product.lineId === lineId && product.colourway.name === colourway)?.id ?? '',
  ]),
) as Record<Case, string>;

/**
 * pathTo includes a shelf's ancestors, so a shelf in use keeps its section and department in the
 * trimmed list.
 */
const used = new Set(products.flatMap(({ categoryIds }) => categoryIds));

/** The category tree from the top down, without the shelves that are empty. */
export const categories: Category[] = categoryTree.filter(({ id }) => used.has(id));

const categoriesById = new Map(categories.map((category) => [category.id, category]));

export const findCategory = (id: string) => categoriesById.get(id);

export const childrenOf = (categoryId: string) => categories.filter(({ parentId }) => parentId === categoryId);

export const findBrand = (id: string) => brands.find((brand) => brand.id === id);

export { brands };
