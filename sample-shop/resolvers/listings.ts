/*
 * Lists and searches products. Category and brand pages pick their products from the house's range
 * and leave filtering, sorting and paging input to `listProducts`, adding a title and links to
 * narrower lists. A search may answer with a redirect instead of a list. Suggestions run one query
 * over brands, categories, products and releases, and share `brandItem` and `categoryItem` with
 * the full search.
 */
import type { ProductListingInput, ReleaseSearchItemDataFragment, SearchItemDataFragment } from 'core-api';

import type { Context } from '../context';
import { childrenOf, findBrand, findCategory } from '../data/catalogue';
import { type Category, SALE } from '../data/categories';
import { hasSlips } from '../data/features';
import { releases as allReleases, type Release } from '../data/releases';
import { text } from '../data/text';
import type { Product } from '../data/types';
import type { Target } from '../links';
import { listProducts } from '../listing/listing';
import { matches, mostCommon, redirectFor, searchProducts } from '../listing/search';
import { anglesOf, categoryPicture } from '../pictures/addresses';
import { targetAction, targetLink } from '../records/link';
import { listItemRecord, pictures } from '../records/product';
import { releaseRecord } from '../records/release';
import { brandsFor, productsFor, shelfOf } from '../shelves';
import type { Resolvers } from './index';

const onSale = text('On sale', 'Ve slevě', 'Im Sale', 'V zľave');
const results = text('Results', 'Výsledky', 'Ergebnisse', 'Výsledky');

/**
 * Goes by the product's own `categoryIds`, so a parent category lists a product if its id is among
 * them.
 */
const inCategory = (context: Context, id: string) =>
  productsFor(context.house).filter(({ categoryIds }) => categoryIds.includes(id));

/** The categories below, or for a leaf its own products on sale. */
function sublinksOf(context: Context, { id }: Category, products: Product[]) {
  const { origin, say } = context;
  // A child category is linked if at least one of the products at hand is in it, so no link leads
  // to an empty list.
  const below = childrenOf(id).filter((child) => products.some(({ categoryIds }) => categoryIds.includes(child.id)));
  if (below.length > 0)
    return below.map((child) =>
      targetLink(context, { to: 'category', id: child.id }, say(child.name), `${origin}${categoryPicture(child.id)}`),
    );
  const filters = [{ name: 'features', values: ['sale'] }];
  // The link to the sale appears if some product of this leaf has a discount; otherwise there are
  // no links at all.
  return products.some(({ salePercent }) => salePercent > 0)
    ? [targetLink(context, { to: 'category', id, filters }, say(onSale))]
    : [];
}

/**
 * An unknown category gives null and not an error. The sublinks are worked out from all products
 * of the category, before the shopper's input is applied.
 */
function listCategory(context: Context, id: string, input: ProductListingInput) {
  const category = findCategory(id);
  if (!category) return null;
  const products = inCategory(context, id);
  return {
    ...listProducts(context, products, input, {
      title: context.say(category.name),
      sublinks: sublinksOf(context, category, products),
      isMoving: id === SALE.UNISEX,
    }),
    url: targetAction(context, { to: 'category', id }).url,
  };
}

function listBrand(context: Context, id: string, input: ProductListingInput) {
  const brand = findBrand(id);
  if (!brand) return null;
  const { origin, say } = context;
  const products = productsFor(context.house).filter(({ brandId }) => brandId === id);
  // Up to six shelves that hold most of the brand's products. With just one, a link would not
  // narrow the list, so none is shown.
  const shelves = mostCommon(products, shelfOf, 6);
  // Keeps the shopper within the brand when a link leads on to a category.
  const filters = [{ name: 'manufacturer', values: [id] }];
  return {
    ...listProducts(context, products, input, {
      title: brand.name,
      sublinks: (shelves.length > 1 ? shelves : []).flatMap((shelf) => {
        // `shelfOf` yields an id that may have no category; such a shelf is skipped.
        const category = findCategory(shelf);
        const target: Target = { to: 'category', id: shelf, filters };
        return category ? targetLink(context, target, say(category.name), `${origin}${categoryPicture(shelf)}`) : [];
      }),
    }),
    url: targetAction(context, { to: 'brand', id }).url,
  };
}

/** Of this brand the editors show what has just come in. */
const NEW_FIRST = '105';

/**
 * The brand in `NEW_FIRST` opens with the filter for new products and hands out a deeplink that
 * carries it. For other brands the deeplink is null. An id without a brand still gives an item,
 * with a null name.
 */
function brandItem(context: Context, id: string): SearchItemDataFragment {
  const isNewFirst = id === NEW_FIRST;
  const filters = isNewFirst ? [{ name: 'features', values: ['new'] }] : [];
  const { url, deeplink } = targetAction(context, { to: 'brand', id, filters });
  return { id, name: findBrand(id)?.name ?? null, url, deeplink: isNewFirst ? deeplink : null };
}

/** The app opens a category by its id. The sale has a link of its own, since it starts with the largest discounts. */
function categoryItem(context: Context, id: string): SearchItemDataFragment {
  const isSale = id === SALE.UNISEX;
  // Spreading `false` adds nothing, so `order` is set for the sale alone.
  const { url, deeplink } = targetAction(context, { to: 'category', id, ...(isSale && { order: 'sale-desc' }) });
  // If the category is not known, the item is called "Results" in the shopper's language.
  return { id, name: context.say(findCategory(id)?.name ?? results), url, deeplink: isSale ? deeplink : null };
}

function search(context: Context, query: string, input: ProductListingInput | null | undefined) {
  // Checked before the search, so a query with a redirect never reaches the products. `__typename`
  // tells the client which of the two answers it got.
  const target = redirectFor(query);
  if (target) return { __typename: 'Redirect', ...targetAction(context, target) };
  // Brands and categories below are counted over all hits and not over the page or filters that
  // `input` asks for.
  const products = searchProducts(context.house, query);
  return {
    __typename: 'ProductListing',
    ...listProducts(context, products, input, { title: query, sublinks: [] }),
    brands: mostCommon(products, ({ brandId }) => brandId, 6).map((id) => brandItem(context, id)),
    categories: mostCommon(products, shelfOf, 6).map((id) => categoryItem(context, id)),
  };
}

/**
 * Reduces a full release record to a search item: the subtitle becomes the colour, and the first
 * picture stands for all, or null where there is none.
 */
function releaseItem(context: Context, release: Release): ReleaseSearchItemDataFragment {
  const { id, title, subtitle, url, images, price } = releaseRecord(context, release);
  return { id, name: title, title, color: subtitle, url, image: images?.[0]?.medium ?? null, price };
}

function suggest(context: Context, query: string) {
  const { house } = context;
  const products = searchProducts(house, query);
  const brands = brandsFor(house).filter(({ name }) => matches(name, query));
  // Collected from the products, so a category without any in this house is not suggested. The set
  // removes repeats, as many products share a category. Categories at the top of the tree, which
  // have no parent, and those for one gender are left out below.
  const categories = [...new Set(productsFor(house).flatMap(({ categoryIds }) => categoryIds))]
    .flatMap((id) => findCategory(id) ?? [])
    .filter(({ gender, name, parentId }) => gender === 'UNISEX' && parentId && matches(context.say(name), query));
  const releases = allReleases.filter(({ product }) => matches(product.fullName, query));
  // The counts are taken from the full lists and not from the few items shown: with 12 matching
  // brands the answer has three of them and a `brandsCount` of 12.
  return {
    brands: brands.slice(0, 3).map(({ id }) => brandItem(context, id)),
    brandsCount: brands.length,
    categories: categories.slice(0, 4).map(({ id }) => categoryItem(context, id)),
    products: products.slice(0, 8).map((product, index) => {
      const record = listItemRecord(context, product);
      // In shops with slips the second suggestion, at index 1, goes out without a price.
      if (index === 1 && hasSlips(context.shop.code)) record.productPrice = null;
      // Suggestions carry pictures from each angle of the product's kind, added next to the images
      // that the record already has.
      const all = anglesOf(product.kind).map((angle) => pictures(context, product, angle));
      return { ...record, images: { ...record.images, all } };
    }),
    productsCount: products.length,
    releases: releases.slice(0, 3).map((release) => releaseItem(context, release)),
    releasesCount: releases.length,
  };
}

export const listings: Resolvers = {
  Query: { products: () => ({}) },
  Products: { listings: () => ({}) },
  ProductListings: {
    category: (_, { categoryId, input }: { categoryId: string; input: ProductListingInput }, context) =>
      listCategory(context, categoryId, input),
    brand: (_, { brandId, input }: { brandId: string; input: ProductListingInput }, context) =>
      listBrand(context, brandId, input),
    search: (_, { query, input }: { query: string; input?: ProductListingInput | null }, context) =>
      search(context, query, input),
    suggest: (_, { query }: { query: string }, context) => suggest(context, query),
  },
};
