import {
  type BadgeDataFragment,
  type CampaignDataFragment,
  isCampaign,
  isLink,
  isProductListItem,
  type LinkDataFragment,
  type ProductListItemDataFragment,
  type ProductListingDataFragment,
} from 'core-api';
import type { StackName } from 'core-navigation';
import { useUserStore } from 'core-stores';
import { deduplicateArrayOfObject, pickCover, splitArray } from 'core-utils';

import { type CardPrices, toCardPrices } from '../../molecules/ProductCard';

export const ListProductsCardType = {
  ProductCard: 0,
  Layout1X: 1,
  Layout2X: 2,
  Skeleton2X: 3,
  Campaign: 4,
} as const;
type Types = typeof ListProductsCardType;

/** Products beside each other. */
export const ListProductsLayouts = { Layout1X: 'Layout1X', Layout2X: 'Layout2X' } as const;
type Layout = keyof typeof ListProductsLayouts;

/** The campaign stands before the third pair of products. */
const PROMO_POSITION = 2;

export interface ListProductsCard extends CardPrices {
  type: Types['ProductCard'];
  id: string;
  title: string;
  category?: string;
  image?: string;
  badges: BadgeDataFragment[];
  stack: StackName;
}

interface SkeletonSlot {
  type: Types['Skeleton2X'];
  id: string;
}
/** One of the two places in a row. */
export type ListProductsSlot = ListProductsCard | SkeletonSlot;
export type CampaignRow = Omit<CampaignDataFragment, 'type'> & { type: Types['Campaign']; stack: StackName };

export type ListProductsRow =
  | { type: Types['Layout1X']; item: ListProductsCard }
  | { type: Types['Layout2X']; items: ListProductsSlot[] }
  | SkeletonSlot
  | CampaignRow;

type List<T> = readonly T[] | null | undefined;

function createCards(items: ProductListItemDataFragment[], stack: StackName): ListProductsCard[] {
  // Women see the products in women's pictures.
  const isForWomen = useUserStore.getState().gender === 'WOMEN';
  return items.filter(isProductListItem).map((item) => ({
    type: ListProductsCardType.ProductCard,
    id: item.id,
    title: item.fullName,
    category: item.mainCategory?.shortName || undefined,
    image: pickCover(item.images, isForWomen),
    badges: item.badges ?? [],
    ...toCardPrices(item.productPrice),
    stack,
  }));
}

/** Two products a row, one campaign among them, and placeholders where the next page will follow. */
function createPairs(cards: ListProductsCard[], campaign: CampaignRow | undefined, hasNextPage: boolean) {
  const rows: ListProductsRow[] = splitArray(cards, 2).map((pair) => ({
    type: ListProductsCardType.Layout2X,
    items:
      hasNextPage && pair.length === 1 ? [...pair, { type: ListProductsCardType.Skeleton2X, id: '3-skeleton' }] : pair,
  }));
  if (campaign && rows.length > PROMO_POSITION) rows.splice(PROMO_POSITION, 0, campaign);
  if (hasNextPage) {
    rows.push(
      { type: ListProductsCardType.Skeleton2X, id: '1-skeleton' },
      { type: ListProductsCardType.Skeleton2X, id: '2-skeleton' },
    );
  }
  return rows;
}

/** The rows of a listing out of the products of all pages that have been loaded. */
export function transformListingPages(
  pages: List<List<ProductListItemDataFragment>>,
  campaigns: List<CampaignDataFragment>,
  stack: StackName,
  hasNextPage = false,
  layout: Layout = ListProductsLayouts.Layout2X,
): ListProductsRow[] {
  // A product can move on to the next page between two questions.
  const cards = deduplicateArrayOfObject(createCards(pages?.flatMap((items) => items ?? []) ?? [], stack));
  if (layout === ListProductsLayouts.Layout1X) {
    return cards.map((item) => ({ type: ListProductsCardType.Layout1X, item }));
  }
  const campaign = campaigns?.find(isCampaign);
  return createPairs(cards, campaign && { ...campaign, type: ListProductsCardType.Campaign, stack }, hasNextPage);
}

export interface ProductListingInfo {
  listing: ListProductsRow[];
  sublinks: LinkDataFragment[];
  title?: string | null;
  total: number;
  url?: string | null;
}

/** What a listing shows before it has an answer. */
export const DEFAULT_PRODUCT_LISTING_INFO: ProductListingInfo = { listing: [], sublinks: [], total: 0 };

/** What stands above the rows. */
export const getProductListingInfo = (
  page: (ProductListingDataFragment & { url?: string | null }) | null | undefined,
): Omit<ProductListingInfo, 'listing'> => ({
  sublinks: page?.sublinks?.filter(isLink) ?? [],
  title: page?.title,
  total: page?.total ?? 0,
  url: page?.url,
});
