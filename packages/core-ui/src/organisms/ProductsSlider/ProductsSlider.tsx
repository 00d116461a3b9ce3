/*
 * Draws a sideways row of product cards and tells analytics which of them have been seen. A press
 * goes to the caller's `onPress` if there is one, otherwise to `useOpenProduct` with the caller's
 * tab stack. Card positions are calculated from the fixed width and gap in `sizes`, which the card
 * itself uses too.
 */
import { useOpenProduct } from 'core-hooks';
import type { StackName } from 'core-navigation';
import { Firebase } from 'core-services';
import { spacing } from 'core-theme';
import { Logger } from 'core-utils';
import type { ViewToken } from 'react-native';

import { Box } from '../../atoms/Box';
import { HorizontalList } from '../../molecules/HorizontalList';
import { testID } from '../../testID';
import type { ProductSliderItem } from './createProductSliderItem';
import { ProductsSliderCard } from './ProductsSliderCard';
import { ProductsSliderSkeleton } from './ProductsSliderSkeleton';
import { CARD_GAP, CARD_HEIGHT, CARD_WIDTH } from './sizes';

interface Props {
  data: ProductSliderItem[];
  /** The tab stack of the screen that shows the slider. */
  stack: StackName;
  wishlistIds?: string[];
  /** In place of opening the product. */
  onPress?: (product: ProductSliderItem) => void;
  hideWishlist?: boolean;
  /** Names the slider in the test ids of its cards. */
  type: string;
}

/**
 * Kept outside the component, as is `reportViews`, because React Native's lists don't accept
 * viewability settings that change between renders. A card counts once 90 percent of it has been
 * visible for a second, and not before the list has been scrolled.
 */
const viewabilityConfig = { itemVisiblePercentThreshold: 90, minimumViewTime: 1000, waitForInteraction: true };

function reportViews({ viewableItems }: { viewableItems: ViewToken<ProductSliderItem>[] }) {
  for (const { item, isViewable } of viewableItems) {
    if (isViewable && item.viewItemList) Firebase.Analytics.logEvent('view_item_list', item.viewItemList);
  }
}

const getId = ({ id }: ProductSliderItem) => id;
/**
 * Spares the list measuring its cards. With a card width of 150 and the gap of 10, the card at
 * index 2 starts 320 after the leading `spacing.s16`.
 */
const getItemLayout = (_: unknown, index: number) => {
  const length = CARD_WIDTH + CARD_GAP;
  return { length, offset: spacing.s16 + length * index, index };
};

/** A row of products that scrolls sideways. */
export function ProductsSlider({ data, type, stack, wishlistIds, onPress, hideWishlist }: Props) {
  const openProduct = useOpenProduct();
  const open = (product: ProductSliderItem) => {
    // A false result means that the product was not opened for this stack. It is reported and not
    // thrown, so the slider stays usable.
    if (!openProduct(product, stack)) {
      Logger.sentry.captureMessage(`ProductsSliderCard - stack not found ${stack}`);
    }
  };
  return (
    <Box minH={CARD_HEIGHT}>
      <HorizontalList
        data={data}
        extraData={wishlistIds}
        getItemLayout={getItemLayout}
        initialNumToRender={3}
        windowSize={2}
        keyExtractor={getId}
        renderItem={({ item, index }) => (
          <ProductsSliderCard
            product={item}
            wishlistIds={wishlistIds}
            onPress={onPress ?? open}
            hideWishlist={hideWishlist}
            testID={testID.general.horizontalSliderProducts(type, index)}
          />
        )}
        viewabilityConfig={viewabilityConfig}
        onViewableItemsChanged={reportViews}
      />
    </Box>
  );
}

ProductsSlider.Skeleton = ProductsSliderSkeleton;
