/*
 * Turns the answers of two queries, bestsellers and suggestions, into the same kind of sections,
 * so one list can show either. Each kind of item has a mapper that brings its fields to the common
 * shape of a line. Missing parts of an answer become empty lists and sections without lines are
 * dropped, so an answer with nothing in it gives an empty array.
 */
import type {
  BestSellingQuery,
  DeeplinkRedirectDataFragment,
  ReleaseSearchItemDataFragment,
  SearchItemDataFragment,
  SuggestQuery,
} from 'core-api';
import type { TextKey } from 'locales';

/** One line of the suggestions. */
export interface Suggestion {
  type: 'product' | 'brand' | 'category' | 'releases';
  id?: string | null;
  title?: string | null;
  category?: string | null;
  subtitle?: string | null;
  image?: string | null;
  price?: number | null;
  currency?: string | null;
  retailPriceAmount?: number | null;
  retailPriceCurrency?: string | null;
  salePercentage?: number | null;
  /** A way of the shop's own, which beats the type. */
  deeplink?: DeeplinkRedirectDataFragment | null;
}

export interface SuggestionSection {
  title: TextKey;
  data: Suggestion[];
}

/**
 * Derived from the query's own type with the nullable steps stripped, so a change of the query
 * shows up here when compiling.
 */
type Suggested = NonNullable<NonNullable<NonNullable<SuggestQuery['products']>['listings']>['suggest']>;
type SuggestedProduct = NonNullable<Suggested['products']>[number];
type BestSeller = NonNullable<
  NonNullable<NonNullable<NonNullable<BestSellingQuery['products']>['showcases']>['bestsellers']>['products']
>[number];

/**
 * Takes the type first and returns the mapper, so brands and categories can share it.
 */
const fromItem =
  (type: 'brand' | 'category') =>
  ({ id, name, deeplink }: SearchItemDataFragment): Suggestion => ({ type, id, title: name, deeplink });

/**
 * An empty short name becomes undefined too, as || is used and not ??.
 */
const fromListed = ({ id, fullName, images, mainCategory, productPrice }: SuggestedProduct): Suggestion => ({
  type: 'product',
  id,
  title: fullName,
  category: mainCategory?.shortName || undefined,
  image: images?.all?.[0]?.medium,
  price: productPrice?.price?.amount,
  currency: productPrice?.price?.currency,
  retailPriceAmount: productPrice?.retailPrice?.amount,
  retailPriceCurrency: productPrice?.retailPrice?.currency,
  salePercentage: productPrice?.sale?.percentage,
});

/**
 * Bestsellers come in another shape than suggested products: the picture is under cover, not all,
 * and the prices under price, not productPrice.
 */
const fromBestSeller = ({ id, fullName, images, mainCategory, price }: BestSeller): Suggestion => ({
  type: 'product',
  id,
  title: fullName,
  category: mainCategory?.shortName || undefined,
  image: images?.cover?.[0]?.medium,
  price: price?.price?.amount,
  currency: price?.price?.currency,
  retailPriceAmount: price?.retailPrice?.amount,
  retailPriceCurrency: price?.retailPrice?.currency,
  salePercentage: price?.sale?.percentage,
});

/**
 * The retail amount and the sale percentage are fixed at 0, and the colour serves as subtitle.
 */
const fromRelease = ({ id, title, image, color, price }: ReleaseSearchItemDataFragment): Suggestion => ({
  type: 'releases',
  id,
  title,
  subtitle: color,
  image,
  price: price?.amount,
  currency: price?.currency,
  retailPriceAmount: 0,
  retailPriceCurrency: price?.currency,
  salePercentage: 0,
});

const keepFilled = (sections: SuggestionSection[]) => sections.filter(({ data }) => data.length > 0);

export const createPopular = (answer?: BestSellingQuery) =>
  keepFilled([
    {
      title: 'screens.search.popularProducts',
      data: (answer?.products?.showcases?.bestsellers?.products ?? []).map(fromBestSeller),
    },
  ]);

/**
 * The order of the sections is fixed here. Two brands, no categories, one product and no releases
 * give two sections, brands and then products.
 */
export function createSuggestions(answer?: SuggestQuery) {
  const { brands, categories, products, releases } = answer?.products?.listings?.suggest ?? {};
  return keepFilled([
    { title: 'screens.search.brands', data: (brands ?? []).map(fromItem('brand')) },
    { title: 'screens.search.categories', data: (categories ?? []).map(fromItem('category')) },
    { title: 'screens.search.products', data: (products ?? []).map(fromListed) },
    { title: 'screens.search.releases', data: (releases ?? []).map(fromRelease) },
  ]);
}
