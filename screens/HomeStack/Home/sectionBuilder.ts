import {
  type BrandIconDataFragment,
  type CampaignDataFragment,
  type CategoryTileDataFragment,
  type HomePageQuery,
  isBrand,
  isCampaign,
  isCategory,
  isProduct,
  type LinkDataFragment,
  type OrderListItemDataFragment,
  type ProductDataFragment,
  type RaffleProductDataFragment,
  type ScratchCardDataFragment,
  type TrendingCampaignQuery,
  type UpcomingGiftGuideEventsQuery,
} from 'core-api';
import type { StackName } from 'core-navigation';
import { useUserStore } from 'core-stores';
import {
  createProductSliderItem,
  type HomeCarouselItem,
  mapRafflesDataToRaffle,
  type ProductSliderItem,
  type ReleaseCardData,
} from 'core-ui';
import { isNonNullable, nonNullableArray, splitArray, toCamelCase } from 'core-utils';

export const SectionItemType = {
  Carousel: 0,
  GiftGuide: 1,
  ScratchCard: 2,
  ShopByBrand: 3,
  ShopByCategory: 4,
  SeenProducts: 5,
  Outfits: 6,
  DiscountedForYou: 7,
  Inspiration: 8,
  NewArrivals: 9,
  Releases: 10,
  Banner: 11,
  BestSelling: 12,
  PersonalPickups: 13,
  Trending: 14,
} as const;
type Types = typeof SectionItemType;

/** What a section reports once it has been seen. */
export interface PromotionItem {
  creative_name?: string;
  /** Without one the section's place on the page counts. */
  creative_slot?: number;
  /** Of a limited release, whose detail is loaded as soon as it has been seen. */
  item_id?: string;
}

export interface HomeBannerItem {
  action?: NonNullable<CampaignDataFragment['button']>['action'];
  id: string;
  image?: string | null;
  index: number;
  title: string;
}

export interface HomeTile {
  id: string;
  image: string;
  title: string;
}

type List<T> = readonly T[] | null | undefined;
type Campaigns = List<CampaignDataFragment>;
type Products = List<ProductDataFragment>;
type Events = NonNullable<UpcomingGiftGuideEventsQuery['homepage']>['upcomingGiftGuideEvents'];
export type GiftGuideEvent = NonNullable<Events>[number];
export type TrendingCampaign = NonNullable<NonNullable<TrendingCampaignQuery['campaigns']>['trending']>;

interface Section<Type, PromotionsId extends string> {
  type: Type;
  promotions: PromotionItem[];
  /** Under what name analytics knows the section: see `firebasePromotions`. */
  promotionsId: PromotionsId;
}

interface SectionWithData<Type, PromotionsId extends string, Data> extends Section<Type, PromotionsId> {
  data: Data;
}

interface ProductSection<Type, PromotionsId extends string>
  extends SectionWithData<Type, PromotionsId, ProductSliderItem[]> {
  stack: StackName;
}

export type HomeSection =
  | SectionWithData<Types['Carousel'], 'Discover', HomeCarouselItem[]>
  | SectionWithData<Types['GiftGuide'], 'GiftGuide', GiftGuideEvent>
  | SectionWithData<Types['ScratchCard'], 'ScratchCard', ScratchCardDataFragment>
  | SectionWithData<Types['PersonalPickups'], 'PersonalPickups', readonly OrderListItemDataFragment[]>
  | SectionWithData<Types['ShopByCategory'], 'Category', HomeTile[]>
  | SectionWithData<Types['ShopByBrand'], 'Brand', HomeTile[][]>
  | SectionWithData<Types['Trending'], 'Trending', TrendingCampaign>
  | ProductSection<Types['SeenProducts'], 'LastSeenProducts'>
  | Section<Types['Outfits'], 'Outfits'>
  | (ProductSection<Types['DiscountedForYou'], 'DiscountedForYou'> & { link?: LinkDataFragment | null })
  | Section<Types['Inspiration'], 'Inspiration'>
  | SectionWithData<Types['NewArrivals'], 'NewArrivals', ProductSliderItem[]>
  | SectionWithData<Types['Releases'], 'Releases', ReleaseCardData[]>
  | SectionWithData<Types['Banner'], 'Banners', HomeBannerItem>
  | SectionWithData<Types['BestSelling'], 'BestSelling', ProductSliderItem[]>;

// --- What the sections report ---

const REPORTED_COLUMNS = 4;
const REPORTED_PRODUCTS = 2;

/** The strip of brands reports its later columns itself. */
const brandsToPromotions = (columns: HomeTile[][]): PromotionItem[] =>
  columns
    .slice(0, REPORTED_COLUMNS)
    .flatMap((tiles, column) =>
      tiles.filter(({ title }) => title).map(({ title }) => ({ creative_name: title, creative_slot: column })),
    );

const productsToPromotions = (products: ProductDataFragment[]): PromotionItem[] =>
  products.slice(0, REPORTED_PRODUCTS).map(({ name }, index) => ({ creative_name: name ?? '', creative_slot: index }));

/** The strip of releases reports all but the first itself. */
const releasesToPromotions = ([first]: ReleaseCardData[]): PromotionItem[] =>
  first?.title && first.id ? [{ creative_name: first.title, creative_slot: 0, item_id: first.id }] : [];

// --- One builder for each kind of section. Without its data there is no section. ---

const toCarouselItem = ({ button, gradient, image, text, video }: CampaignDataFragment): HomeCarouselItem => ({
  action: button?.action,
  gradient: gradient ?? true,
  image: image?.mobileApp || image?.mobile,
  title: text?.title,
  uptitle: text?.uptitle,
  subtitle: text?.subtitle,
  video,
});

export function createSectionCarousel(campaigns: Campaigns): HomeSection | undefined {
  if (!nonNullableArray(campaigns)) return;
  const data = campaigns.filter(isCampaign).map(toCarouselItem);
  return { type: SectionItemType.Carousel, data, promotions: [], promotionsId: 'Discover' };
}

export function createSectionGiftGuide(events: Events): HomeSection[] | undefined {
  if (!nonNullableArray(events)) return;
  // The title is all that its card says.
  const complete = events.filter(({ title }) => title);
  return complete.map((event, index) => ({
    type: SectionItemType.GiftGuide,
    data: event,
    promotions: [{ creative_name: event.name ?? undefined, creative_slot: index }],
    promotionsId: 'GiftGuide',
  }));
}

export function createSectionScratchCard(card: ScratchCardDataFragment | null | undefined): HomeSection | undefined {
  if (!card) return;
  const promotions = [{ creative_name: card.title ?? undefined, creative_slot: 0 }];
  return { type: SectionItemType.ScratchCard, data: card, promotions, promotionsId: 'ScratchCard' };
}

export function createSectionPersonalPickups(orders: List<OrderListItemDataFragment>): HomeSection | undefined {
  if (!orders) return;
  return { type: SectionItemType.PersonalPickups, data: orders, promotions: [], promotionsId: 'PersonalPickups' };
}

export function createSectionShopByCategory(categories: List<CategoryTileDataFragment>): HomeSection | undefined {
  if (!nonNullableArray(categories)) return;
  const data = categories.filter(isCategory).map(({ id, image, name }) => ({ id, image, title: name }));
  return { type: SectionItemType.ShopByCategory, data, promotions: [], promotionsId: 'Category' };
}

export function createSectionShopByBrand(brands: List<BrandIconDataFragment>): HomeSection | undefined {
  if (!nonNullableArray(brands)) return;
  const tiles = brands.filter(isBrand).map(({ id, image, slug }) => ({ id, image, title: toCamelCase(slug) }));
  const data = splitArray(tiles, 2);
  return { type: SectionItemType.ShopByBrand, data, promotions: brandsToPromotions(data), promotionsId: 'Brand' };
}

export function createSectionTrending(campaign: TrendingCampaign | null | undefined): HomeSection | undefined {
  if (!campaign) return;
  return { type: SectionItemType.Trending, data: campaign, promotions: [], promotionsId: 'Trending' };
}

/** Women see products in women's pictures, so the shopper's choice is asked for each time. */
function readProducts(products: Products, listName: string) {
  if (!nonNullableArray(products)) return;
  const complete = products.filter(isProduct);
  const { gender } = useUserStore.getState();
  return {
    data: complete.map(createProductSliderItem(listName, gender)),
    promotions: productsToPromotions(complete),
  };
}

export function createSectionSeenProducts(products: Products): HomeSection | undefined {
  const content = readProducts(products, 'homepage - recently viewed');
  if (!content) return;
  return { type: SectionItemType.SeenProducts, ...content, promotionsId: 'LastSeenProducts', stack: 'Home' };
}

export const createSectionOutfits = (): HomeSection => ({
  type: SectionItemType.Outfits,
  promotions: [],
  promotionsId: 'Outfits',
});

export function createSectionDiscountedForYou(
  products: Products,
  link?: LinkDataFragment | null,
): HomeSection | undefined {
  const content = readProducts(products, 'homepage - discounted for you');
  if (!content) return;
  return { type: SectionItemType.DiscountedForYou, ...content, promotionsId: 'DiscountedForYou', stack: 'Home', link };
}

export const createSectionInspiration = (): HomeSection => ({
  type: SectionItemType.Inspiration,
  promotions: [{ creative_name: 'Inspiration' }],
  promotionsId: 'Inspiration',
});

export function createSectionNewArrivals(products: Products): HomeSection | undefined {
  const content = readProducts(products, 'homepage - news');
  if (!content) return;
  return { type: SectionItemType.NewArrivals, ...content, promotionsId: 'NewArrivals' };
}

export function createSectionReleases(raffles: List<RaffleProductDataFragment>): HomeSection | undefined {
  if (!nonNullableArray(raffles)) return;
  const data = raffles.map(mapRafflesDataToRaffle);
  return { type: SectionItemType.Releases, data, promotions: releasesToPromotions(data), promotionsId: 'Releases' };
}

export function createSectionBanners(campaigns: Campaigns): HomeSection[] {
  if (!nonNullableArray(campaigns)) return [];
  return campaigns.filter(isCampaign).map(({ button, id, image, name, text }, index) => ({
    type: SectionItemType.Banner,
    data: { action: button.action, id, image: image.mobile, index, title: text.title },
    promotions: [{ creative_name: name ?? '', creative_slot: index }],
    promotionsId: 'Banners',
  }));
}

export function createSectionBestSelling(products: Products): HomeSection | undefined {
  const content = readProducts(products, 'homepage - best sellers');
  if (!content) return;
  return { type: SectionItemType.BestSelling, ...content, promotionsId: 'BestSelling' };
}

type HomePage = NonNullable<HomePageQuery['homepage']>;

/** Puts the page together: the order of the calls is the order of the sections. */
export class SectionBuilder {
  private sections: HomeSection[] = [];

  static create = () => new SectionBuilder();

  private append(...sections: (HomeSection | undefined)[]) {
    this.sections.push(...sections.filter(isNonNullable));
    return this;
  }

  buildCarousel = (campaigns: Campaigns) => this.append(createSectionCarousel(campaigns));
  buildGiftGuide = (events: Events) => this.append(...(createSectionGiftGuide(events) ?? []));
  buildScratchCard = (card?: ScratchCardDataFragment | null) => this.append(createSectionScratchCard(card));
  buildPersonalPickups = (orders: List<OrderListItemDataFragment>) =>
    this.append(nonNullableArray(orders) ? createSectionPersonalPickups(orders) : undefined);
  buildShopByCategory = (categories: HomePage['categories']) => this.append(createSectionShopByCategory(categories));
  buildShopByBrand = (brands: HomePage['brands']) => this.append(createSectionShopByBrand(brands));
  buildTrending = (campaign?: TrendingCampaign | null) => this.append(createSectionTrending(campaign));
  buildSeenProducts = (products: Products) => this.append(createSectionSeenProducts(products));
  buildOutfits = () => this.append(createSectionOutfits());
  buildDiscountedForYou = (products: Products, link?: LinkDataFragment | null) =>
    this.append(createSectionDiscountedForYou(products, link));
  buildInspiration = () => this.append(createSectionInspiration());
  buildNewArrivals = (products: Products) => this.append(createSectionNewArrivals(products));
  buildReleases = (raffles: List<RaffleProductDataFragment>) => this.append(createSectionReleases(raffles));
  buildBanners = (campaigns: Campaigns) => this.append(...createSectionBanners(campaigns));
  buildBestSelling = (products: Products) => this.append(createSectionBestSelling(products));

  build = () => this.sections;
}
