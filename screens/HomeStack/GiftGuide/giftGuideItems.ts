import type { GiftGuideQuery, GiftVouchersQuery } from 'core-api';

export const GiftGuideItemsType = { Info: 0, ListingTitle: 1, Products: 2, Banner: 3, Skeleton: 4, Empty: 5 } as const;

type Guide = NonNullable<GiftGuideQuery['giftGuide']>;
export type GiftCategory = NonNullable<NonNullable<Guide['listing']>['categories']>[number];
export type GiftVouchers = GiftVouchersQuery['giftVouchers'];

export interface GiftPromotion {
  creative_name: string;
  creative_slot: number;
}

export type GiftGuideListItem =
  | { type: typeof GiftGuideItemsType.Info; uniqueSellingProposition: Guide['uniqueSellingPropositions'] }
  | { type: typeof GiftGuideItemsType.ListingTitle; title?: string | null }
  | ({ type: typeof GiftGuideItemsType.Products; promotions: GiftPromotion[] } & GiftCategory)
  | { type: typeof GiftGuideItemsType.Banner; vouchers?: GiftVouchers }
  | { type: typeof GiftGuideItemsType.Skeleton }
  | { type: typeof GiftGuideItemsType.Empty };

const SKELETON = { type: GiftGuideItemsType.Skeleton };
/** The vouchers stand before this category. */
const VOUCHERS_AT = 2;

const createCategory = (category: GiftCategory, position: number): GiftGuideListItem => ({
  ...category,
  type: GiftGuideItemsType.Products,
  promotions: [{ creative_name: category.titleEn ?? '', creative_slot: position }],
});

interface Answers {
  pages: GiftGuideQuery[];
  vouchers?: GiftVouchers;
  hasNextPage: boolean;
  /** Gifts for another choice are on their way. */
  isReloading: boolean;
}

/** The rows of the guide, below its hero and filters. */
export function createGiftGuideItems({ pages, vouchers, hasNextPage, isReloading }: Answers): GiftGuideListItem[] {
  const first = pages[0]?.giftGuide;
  const head: GiftGuideListItem[] = [
    { type: GiftGuideItemsType.Info, uniqueSellingProposition: first?.uniqueSellingPropositions },
    { type: GiftGuideItemsType.ListingTitle, title: first?.listing?.title },
  ];
  if (isReloading) return [...head, SKELETON, SKELETON, SKELETON];
  const categories = pages.flatMap(({ giftGuide }) => giftGuide?.listing?.categories ?? []).map(createCategory);
  if (categories.length > VOUCHERS_AT) {
    categories.splice(VOUCHERS_AT, 0, { type: GiftGuideItemsType.Banner, vouchers });
  }
  if (categories.length === 0 && !hasNextPage) return [...head, { type: GiftGuideItemsType.Empty }];
  return [...head, ...categories, ...(hasNextPage ? [SKELETON] : [])];
}
