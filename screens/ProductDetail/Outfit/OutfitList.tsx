import { useUserWishlist } from 'core-hooks';
import { spacing } from 'core-theme';
import { BottomSheetFlashList } from 'core-ui';

import type { OutfitProduct } from './createProductData';
import { OutfitListItem } from './OutfitListItem';

interface Props {
  data: readonly OutfitProduct[];
  onPress: (productId: string) => void;
  onHeartPress: (productId: string) => void;
}

export function OutfitList({ data, onPress, onHeartPress }: Props) {
  const [{ ids }] = useUserWishlist();
  return (
    <BottomSheetFlashList
      data={data}
      extraData={ids}
      numColumns={2}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => (
        <OutfitListItem
          {...item}
          index={index}
          wishlistIds={ids}
          onPress={() => onPress(item.id)}
          onHeartPress={onHeartPress}
        />
      )}
      removeClippedSubviews={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingTop: spacing.s10, paddingBottom: spacing.s112 }}
    />
  );
}
