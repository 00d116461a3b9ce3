import { FlashList, type ViewToken } from '@shopify/flash-list';
import { Firebase } from 'core-services';
import { spacing } from 'core-theme';

import { Box } from '../../atoms/Box';
import { testID } from '../../testID';
import type { ProductSliderItem } from './createProductSliderItem';
import { ProductsSliderCard, type SliderProps } from './ProductsSliderCard';
import { ProductsSliderSkeleton } from './ProductsSliderSkeleton';
import { CARD_HEIGHT } from './sizes';

interface Props extends SliderProps {
  data: ProductSliderItem[];
  /** Names the slider in the test ids of its cards. */
  type: string;
}

const viewabilityConfig = { itemVisiblePercentThreshold: 90, minimumViewTime: 1000, waitForInteraction: true };

function reportViews({ viewableItems }: { viewableItems: ViewToken<ProductSliderItem>[] }) {
  for (const { item, isViewable } of viewableItems) {
    if (isViewable && item.viewItemList) Firebase.Analytics.logEvent('view_item_list', item.viewItemList);
  }
}

const getId = ({ id }: ProductSliderItem) => id;
const contentStyle = { paddingHorizontal: spacing.s16 };

/** A row of products that scrolls sideways. */
export function ProductsSlider({ data, type, wishlistIds, ...card }: Props) {
  return (
    <Box minH={CARD_HEIGHT}>
      <FlashList
        horizontal
        data={data}
        extraData={wishlistIds}
        keyExtractor={getId}
        renderItem={({ item, index }) => (
          <ProductsSliderCard
            {...card}
            product={item}
            wishlistIds={wishlistIds}
            testID={testID.general.horizontalSliderProducts(type, index)}
          />
        )}
        showsHorizontalScrollIndicator={false}
        overScrollMode="never"
        contentContainerStyle={contentStyle}
        viewabilityConfig={viewabilityConfig}
        onViewableItemsChanged={reportViews}
      />
    </Box>
  );
}

ProductsSlider.Skeleton = ProductsSliderSkeleton;
