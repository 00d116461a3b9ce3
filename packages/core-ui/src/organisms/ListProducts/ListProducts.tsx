import { FlashList } from '@shopify/flash-list';
import { useBottomTabHeight, useBottomTabVisibility, useOpenProduct, useUserWishlist } from 'core-hooks';
import { Device, spacing } from 'core-theme';
import { compositionKey, Logger } from 'core-utils';
import type { ReactElement } from 'react';

import { FilterBar } from '../../molecules/FilterBar';
import { InfoPanelError } from '../../molecules/InfoPanelError';
import { Campaign } from './Campaign';
import { ListingError } from './ListingError';
import { ListingTopNavigation } from './ListingTopNavigation';
import { Listing1X, Listing2X } from './ProductRow';
import { type ListProductsCard, ListProductsCardType, type ListProductsRow } from './rows';
import { Loading2X, Skeleton2X } from './Skeletons';
import { Sublinks } from './Sublinks';

interface Props {
  data: ListProductsRow[];
  onEndReached: () => void;
  ListHeaderComponent?: ReactElement;
  isLoading: boolean;
  /** For lists in the header that scroll sideways. */
  nestedScrollEnabled?: boolean;
}

/** As many rows as a phone shows: by itself the list draws two, measures them and starts again. */
const FIRST_DRAWING = { initialDrawBatchSize: 3 };

const getKey = ({ type }: ListProductsRow, index: number) => compositionKey(type, index);
const getType = ({ type }: ListProductsRow) => type;

/** The products of a category, a brand or a search. What stands around the list comes with it, for the screens to place. */
export function ListProducts({ data, onEndReached, ListHeaderComponent, isLoading, nestedScrollEnabled }: Props) {
  const [{ ids: wishlistIds }] = useUserWishlist();
  const { height } = useBottomTabHeight();
  const scrollHandlers = useBottomTabVisibility();
  const openProduct = useOpenProduct();
  const press = (card: ListProductsCard) => {
    if (!openProduct(card, card.stack)) {
      Logger.sentry.captureMessage('Product card can not navigate to Outfit Detail');
    }
  };

  function renderRow({ item, index }: { item: ListProductsRow; index: number }) {
    switch (item.type) {
      case ListProductsCardType.Layout1X:
        return <Listing1X item={item.item} wishlistIds={wishlistIds} onPress={press} />;
      case ListProductsCardType.Layout2X:
        return <Listing2X items={item.items} index={index} wishlistIds={wishlistIds} onPress={press} />;
      case ListProductsCardType.Campaign:
        return <Campaign {...item} />;
      default:
        return <Skeleton2X />;
    }
  }

  return (
    <FlashList
      data={data}
      extraData={wishlistIds}
      renderItem={renderRow}
      keyExtractor={getKey}
      getItemType={getType}
      ListHeaderComponent={ListHeaderComponent}
      ListEmptyComponent={isLoading ? null : <InfoPanelError type="empty-listing" hideLogo />}
      onEndReached={onEndReached}
      onEndReachedThreshold={Device.isApple ? 0.9 : 0.5}
      contentContainerStyle={{ paddingTop: spacing.s24, paddingBottom: height + spacing.s48 }}
      nestedScrollEnabled={nestedScrollEnabled}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      removeClippedSubviews={false}
      overrideProps={FIRST_DRAWING}
      {...scrollHandlers}
    />
  );
}

ListProducts.TopNavigation = ListingTopNavigation;
ListProducts.FilterBar = FilterBar;
ListProducts.Sublinks = Sublinks;
ListProducts.Loading2X = Loading2X;
ListProducts.Error = ListingError;
