/*
 * Narrows a listing to the products that fit the chosen values and tells what can still be chosen,
 * with counts. The input is first grouped by filter, and a product stays when it passes each
 * filter that has a value. Then the filters describe themselves, in a fixed order, from the
 * products that the others leave. Between calls it keeps just the stock keys by size. Testing a
 * product and counting it must read a value the same way, or a count promises something other than
 * the value gives.
 */
import type {
  ProductFilterCollectionDataFragment,
  ProductFilterDataFragment,
  ProductFilterInput,
  ProductFilterItemDataFragment,
  ProductFilterValueInput,
} from 'core-api';

import type { Context } from '../context';
import { brands, categories, findCategory } from '../data/catalogue';
import type { Category } from '../data/categories';
import { type ColourId, colours } from '../data/colours';
import { type MaterialId, materials } from '../data/materials';
import { priceIn } from '../data/prices';
import { savableSizes, sizeTypes } from '../data/sizes';
import { type Text, text } from '../data/text';
import type { Product } from '../data/types';
import { money } from '../records/money';

type Values = ProductFilterValueInput[];
type Filter = Omit<ProductFilterDataFragment, 'position'>;

/**
 * One filter in two halves. In `read`, `products` are those the other filters leave and `all` is
 * the listing before any filter; `values` may be empty there.
 */
interface Facet {
  type: string;
  /** Whether a product may stay when these values, one at least, are chosen. */
  keeps: (context: Context, product: Product, values: Values) => boolean;
  /** What the shopper can choose among these products; null when there is nothing to choose. */
  read: (context: Context, products: Product[], values: Values, all: Product[]) => Filter | null;
}

const has = (values: Values, value: string) => values.some((chosen) => chosen.value === value);

/**
 * `keysOf` must give distinct keys, as a repeated one counts its product twice. Products with the
 * keys [a, b] and [b] give a: 1 and b: 2.
 */
function count<Key>(products: Product[], keysOf: (product: Product) => Iterable<Key>) {
  const counts = new Map<Key, number>();
  for (const product of products) for (const key of keysOf(product)) counts.set(key, (counts.get(key) ?? 0) + 1);
  return counts;
}

interface Choice {
  id: string;
  name: Text;
}

/** A filter of single values. A chosen value stays on offer even when no product has it any more. */
function createItemFacet(
  type: string,
  name: Text,
  choices: Choice[],
  idsOf: (product: Product) => string[],
  keepsAll = false,
): Facet {
  return {
    type,
    keeps: (_, product, values) => {
      const ids = idsOf(product);
      const isHeld = ({ value }: ProductFilterValueInput) => ids.includes(value);
      // Features must hold together, on sale and in stock. A product has one brand, so asking for
      // two brands at once would leave nothing.
      return keepsAll ? values.every(isHeld) : values.some(isHeld);
    },
    read: ({ say }, products, values) => {
      const counts = count(products, idsOf);
      const items = choices
        .filter(({ id }) => counts.has(id) || has(values, id))
        .map(
          (choice): ProductFilterItemDataFragment => ({
            __typename: 'ProductFilterItem',
            id: choice.id,
            name: say(choice.name),
            nameEn: choice.name.en,
            value: choice.id,
            count: counts.get(choice.id) ?? 0,
            selected: has(values, choice.id),
            price: null,
          }),
        );
      // A single item is no choice, so the filter hides. With a value chosen it has to stay, or
      // the shopper couldn't take the value back.
      return items.length > 1 || values.length > 0 ? { type, name: say(name), items, collections: null } : null;
    },
  };
}

const inStock = ({ variants }: Product) => variants.filter(({ online }) => online > 0);

/**
 * Size 42 of the EU system for footwear becomes "footwear/EU/42", since the same number may occur
 * in several systems.
 */
const sizeKey = (type: string, system: string, value: string) => `${type}/${system}/${value}`;

/**
 * Relies on stock staying as it is: a product's keys are kept by its id as they were at the first
 * call.
 */
const sizeKeys = new Map<string, Set<string>>();

/** Stock by size is the longest count of a listing, so each product's keys are made once. */
function sizeKeysOf(product: Product) {
  let keys = sizeKeys.get(product.id);
  if (!keys) {
    const sizes = inStock(product).flatMap((variant) => variant.sizes);
    // The set drops repeats, so a size that two variants have in stock counts the product once.
    keys = new Set(sizes.map(({ name, value }) => sizeKey(product.sizeType, name, value)));
    sizeKeys.set(product.id, keys);
  }
  return keys;
}

/** One collection for each size system of each size type, such as shoes in EU and in UK sizes. */
const size: Facet = {
  type: 'size',
  // A value without a type or system fits any of them: "42" alone keeps whatever has a 42 in
  // stock. System and value are compared on the same size entry, so a 42 of another system can't
  // stand in for an EU one.
  keeps: (_, product, values) =>
    values.some(
      ({ name, type, value }) =>
        (!type || type === product.sizeType) &&
        inStock(product).some(({ sizes }) => sizes.some((one) => one.value === value && (!name || one.name === name))),
    ),
  read: ({ say }, products, values) => {
    const counts = count(products, sizeKeysOf);
    // Reads a missing type or system as `keeps` does, so a bare "42" may be marked in several
    // collections.
    const isChosen = (type: string, system: string, value: string) =>
      values.some(
        (chosen) =>
          chosen.value === value && (!chosen.type || chosen.type === type) && (!chosen.name || chosen.name === system),
      );
    const collections = savableSizes.flatMap(({ id: type, groups }) =>
      groups.flatMap(({ name: system, values: sizes }, index): ProductFilterCollectionDataFragment[] => {
        const items = sizes
          .filter((value) => counts.has(sizeKey(type, system, value)) || isChosen(type, system, value))
          .map((value, priority) => ({
            id: { type, name: system, value },
            name: value,
            nameEn: value,
            typeName: say(sizeTypes[type]),
            count: counts.get(sizeKey(type, system, value)) ?? 0,
            priority,
            selected: isChosen(type, system, value),
          }));
        if (items.length === 0) return [];
        const typeName = say(sizeTypes[type]);
        return [
          {
            __typename: 'ProductFilterCollection',
            name: system,
            sortKey: String(index),
            type,
            typeName,
            key: `${type}-${system}`,
            items,
            all: items,
          },
        ];
      }),
    );
    return collections.length > 0
      ? { type: 'size', name: say(text('Size', 'Velikost', 'Größe', 'Veľkosť')), items: null, collections }
      : null;
  },
};

/** The shelves, in collections by section. Within a department it offers the department's own. */
const category: Facet = {
  type: 'category',
  keeps: (_, product, values) => values.some(({ value }) => product.categoryIds.includes(value)),
  read: ({ say }, products, values, all) => {
    const counts = count(products, ({ categoryIds }) => categoryIds);
    // The department that holds all of the listing: men's shoes are offered as such, a brand's as shoes for everybody.
    const department = departments.find(({ id }) => all.every(({ categoryIds }) => categoryIds.includes(id)));
    // Without a department, `department?.id` is undefined and the sections are the categories
    // whose `parentId` is undefined. For an empty listing `every` is true, so the first department
    // is taken.
    const sections = categories.filter(({ parentId }) => parentId === department?.id);
    const collections = sections.flatMap((section): ProductFilterCollectionDataFragment[] => {
      const items = categories
        .filter(({ id, parentId }) => parentId === section.id && (counts.has(id) || has(values, id)))
        .map(({ id, name }, priority) => ({
          id: { type: 'category', name: null, value: id },
          name: say(name),
          nameEn: name.en,
          typeName: say(section.name),
          count: counts.get(id) ?? 0,
          priority,
          selected: has(values, id),
        }));
      if (items.length === 0) return [];
      const name = say(section.name);
      return [
        {
          __typename: 'ProductFilterCollection',
          name,
          sortKey: section.id,
          type: 'category',
          typeName: name,
          key: section.id,
          items,
          all: items,
        },
      ];
    });
    const choices = collections.flatMap(({ items }) => items ?? []);
    return choices.length > 1 || values.length > 0
      ? {
          type: 'category',
          name: say(text('Category', 'Kategorie', 'Kategorie', 'Kategória')),
          items: null,
          collections,
        }
      : null;
  },
};

/**
 * Stands below its use, which works because `read` runs after the module has loaded. Ids that the
 * catalogue lacks are dropped.
 */
const departments = ['3000', '4000', '5000', '6000'].map(findCategory).filter((found): found is Category => !!found);

/**
 * Takes the first value of that name: "49,90" becomes 49.9. A missing or empty value gives
 * undefined rather than 0, so the caller can put its own limit in place.
 */
const readBound = (values: Values, name: string) => {
  const number = Number(values.find((chosen) => chosen.name === name)?.value.replace(',', '.') || Number.NaN);
  return Number.isFinite(number) ? number : undefined;
};

/**
 * The first two items are the limits, the upper one first. The shopper's own band follows them, marked as selected: so
 * the slider keeps its whole range while the chip of the active filter names the band.
 */
const price: Facet = {
  type: 'price',
  keeps: ({ shop }, product, values) => {
    const amount = priceIn(shop, product).price;
    // Both ends belong to the band, and a missing end is open: from 50 to 100, a product at
    // exactly 100 stays.
    return amount >= (readBound(values, 'min_price') ?? 0) && amount <= (readBound(values, 'max_price') ?? Infinity);
  },
  read: ({ shop, say }, products, values, all) => {
    // When the other filters leave nothing, the limits come from the whole listing, so the slider
    // keeps a range. An empty listing has no prices and gets no price filter, even with a band
    // chosen.
    const amounts = (products.length > 0 ? products : all).map((product) => priceIn(shop, product).price);
    if (amounts.length === 0) return null;
    const item = (name: string, bound: number, selected: boolean): ProductFilterItemDataFragment => ({
      __typename: 'ProductFilterItem',
      id: name,
      name,
      nameEn: name,
      value: String(bound),
      count: products.length,
      selected,
      price: money(bound, shop),
    });
    // Rounded outward so that the limits enclose the prices: 49.90 and 120.40 give 49 and 121. A
    // limit of 120 would drop the dearest product once it is sent back as a band.
    const [highest, lowest] = [Math.ceil(Math.max(...amounts)), Math.floor(Math.min(...amounts))];
    const items = [item('max_price', highest, false), item('min_price', lowest, false)];
    // An end left open is named with the limit. With limits 49 and 121 and just a minimum of 60,
    // the items read 121, 49, 121, 60.
    if (values.length > 0)
      items.push(
        item('max_price', readBound(values, 'max_price') ?? highest, true),
        item('min_price', readBound(values, 'min_price') ?? lowest, true),
      );
    return { type: 'price', name: say(text('Price', 'Cena', 'Preis', 'Cena')), items, collections: null };
  },
};

/**
 * Values of the `features` filter. The redirects of the search send "sale" and "stock" as plain
 * text, so a change here must be made there too.
 */
const NEW = 'new';
const SALE = 'sale';
const IN_STOCK = 'stock';

/**
 * The order here becomes `position`, and the input is matched by `type`, which must therefore be
 * unique. Brands are copied before sorting, since `sort` would reorder the shared catalogue.
 */
const facets: Facet[] = [
  size,
  createItemFacet(
    'manufacturer',
    text('Brand', 'Značka', 'Marke', 'Značka'),
    [...brands]
      .sort((one, other) => one.name.localeCompare(other.name))
      .map(({ id, name }) => ({ id, name: text(name) })),
    ({ brandId }) => [brandId],
  ),
  createItemFacet(
    'color',
    text('Colour', 'Barva', 'Farbe', 'Farba'),
    (Object.keys(colours) as ColourId[]).map((id) => ({ id, name: colours[id] })),
    ({ colourway }) => [colourway.colour],
  ),
  price,
  category,
  createItemFacet(
    'material',
    text('Material', 'Materiál', 'Material', 'Materiál'),
    (Object.keys(materials) as MaterialId[]).map((id) => ({ id, name: materials[id].name })),
    ({ materialId }) => [materialId],
  ),
  createItemFacet(
    'features',
    text('More', 'Další', 'Mehr', 'Ďalšie'),
    [
      { id: SALE, name: text('On sale', 'Ve slevě', 'Im Sale', 'V zľave') },
      { id: NEW, name: text('New in', 'Novinky', 'Neu', 'Novinky') },
      { id: IN_STOCK, name: text('In stock', 'Skladem', 'Auf Lager', 'Na sklade') },
    ],
    (product) => [
      ...(product.salePercent > 0 ? [SALE] : []),
      ...(product.badges.some(({ id }) => id === 'new') ? [NEW] : []),
      ...(inStock(product).length > 0 ? [IN_STOCK] : []),
    ],
    true,
  ),
];

/** Filters that the app doesn't know, or that have no value, change nothing. */
const readChoices = (filters: readonly ProductFilterInput[] | null | undefined) =>
  facets
    .map((facet) => ({
      facet,
      values: (filters ?? []).filter(({ type }) => type === facet.type).flatMap(({ values }) => values),
    }))
    .filter(({ values }) => values.length > 0);

/**
 * Products keep the order they came in. With nothing chosen the result is the very array passed
 * in, so changing it would change the caller's list.
 */
export function applyFilters(
  context: Context,
  products: Product[],
  input: readonly ProductFilterInput[] | null | undefined,
) {
  const choices = readChoices(input);
  // With white and one brand chosen, `keep()` asks for both, while `keep` for the colour filter
  // asks for the brand alone, so that brand's black shoes are counted too.
  const keep = (except?: Facet) => {
    const others = choices.filter(({ facet }) => facet !== except);
    return others.length === 0
      ? products
      : products.filter((product) => others.every(({ facet, values }) => facet.keeps(context, product, values)));
  };
  const kept = keep();
  const filters = facets.flatMap((facet, position): ProductFilterDataFragment[] => {
    const values = choices.find((choice) => choice.facet === facet)?.values ?? [];
    // Within a filter the shopper may add a value, so its counts leave the filter itself out.
    const filter = facet.read(context, values.length > 0 ? keep(facet) : kept, values, products);
    // A hidden filter leaves a gap in the positions: with no sizes to offer, brands still get 1.
    return filter ? [{ ...filter, position }] : [];
  });
  return { products: kept, filters };
}
