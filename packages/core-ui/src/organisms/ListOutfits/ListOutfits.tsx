import { FlashList, type ViewToken } from '@shopify/flash-list';
import {
  useBottomTabHeight,
  useBottomTabVisibility,
  usePrefetchOutfitDetail,
  useTranslation,
  useViewPromotions,
} from 'core-hooks';
import { Device, spacing } from 'core-theme';
import type { ComponentProps } from 'react';

import { InfoPanelError } from '../../molecules/InfoPanelError';
import { ListProducts } from '../ListProducts';
import { OutfitCard, OutfitSkeleton, OutfitsLoading } from './OutfitCard';

/** The kinds of rows. */
export const ListOutfitsCardType = { Outfit: 0, Skeleton: 1 } as const;

export interface Outfit {
  type: typeof ListOutfitsCardType.Outfit;
  id: string;
  image: string;
}

type OutfitRow = Outfit | { type: typeof ListOutfitsCardType.Skeleton; id: string };

const SKELETON: OutfitRow = { type: ListOutfitsCardType.Skeleton, id: '0-skeleton' };

const getId = ({ id }: OutfitRow) => id;
const getType = ({ type }: OutfitRow) => type;
const renderRow = ({ item }: { item: OutfitRow }) =>
  item.type === ListOutfitsCardType.Outfit ? <OutfitCard {...item} /> : <OutfitSkeleton />;

const viewabilityConfig = { itemVisiblePercentThreshold: 100, waitForInteraction: false };

/** Loads what the shopper looks at, before it is opened. */
function usePrefetchOnView() {
  const seen = useViewPromotions();
  const prefetchOutfits = usePrefetchOutfitDetail();
  return ({ viewableItems }: { viewableItems: ViewToken<OutfitRow>[] }) => {
    const ids = viewableItems
      .filter(({ item }) => item.type === ListOutfitsCardType.Outfit && !seen.has(item.id))
      .map(({ item }) => item.id);
    for (const id of ids) seen.add(id);
    void prefetchOutfits(ids);
  };
}

interface Props {
  data: Outfit[];
  isLoading: boolean;
  hasNextPage: boolean;
  onEndReached: () => void;
}

/** Outfits below each other, as large as the screen is wide. */
export function ListOutfits({ data, isLoading, hasNextPage, onEndReached }: Props) {
  const { height } = useBottomTabHeight();
  const scrollHandlers = useBottomTabVisibility();
  const prefetchOnView = usePrefetchOnView();
  return (
    <FlashList
      data={hasNextPage ? [...data, SKELETON] : data}
      renderItem={renderRow}
      keyExtractor={getId}
      getItemType={getType}
      ListEmptyComponent={isLoading ? null : <InfoPanelError type="empty-listing" hideLogo />}
      onEndReached={onEndReached}
      onEndReachedThreshold={Device.isApple ? 0.9 : 0.5}
      viewabilityConfig={viewabilityConfig}
      onViewableItemsChanged={prefetchOnView}
      contentContainerStyle={{ paddingBottom: height + spacing.s48 }}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      {...scrollHandlers}
    />
  );
}

function OutfitsTopNavigation(
  props: Omit<ComponentProps<typeof ListProducts.TopNavigation>, 'title' | 'isTitleFixed'>,
) {
  const { t } = useTranslation();
  return <ListProducts.TopNavigation {...props} title={t('general.outfits')} isTitleFixed />;
}

ListOutfits.TopNavigation = OutfitsTopNavigation;
ListOutfits.Loading = OutfitsLoading;
ListOutfits.Error = ListProducts.Error;
