import { useTranslation } from 'core-hooks';
import {
  closeOutfitsBottomSheet,
  openOutfitsBottomSheet,
  selectorProductDispatch,
  selectorProductOutfitsBottomSheetIsOpen,
  useProductState,
} from 'core-stores';
import { BottomSheetModal, Subheading, WishlistManager } from 'core-ui';
import { useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';

import { useProductDetailParams } from '../hooks/useProductDetailParams';
import { useSwitchProduct } from '../hooks/useSwitchProduct';
import { OutfitHeader } from './OutfitHeader';
import { OutfitList } from './OutfitList';
import { useOutfit } from './useOutfit';

const TITLES = { shopTheLook: 'general.shopTheLook', fitWith: 'general.fitsWith', none: null } as const;

interface Props {
  isLoadingProductDetail: boolean;
  hasOutfit?: boolean | null;
}

/** The bar below the picture, and the sheet with what is worn with the product. */
export function Outfit({ isLoadingProductDetail, hasOutfit }: Props) {
  const { t } = useTranslation();
  const { productId, stack } = useProductDetailParams();
  const switchProduct = useSwitchProduct();
  const dispatch = useProductState(selectorProductDispatch(stack));
  const isOpen = useProductState(selectorProductOutfitsBottomSheetIsOpen(stack));
  const { data, variant, isLoading } = useOutfit({ productId, hasOutfit });

  /** Which of its two heights the sheet has, and how far it is on the way to the upper one. */
  const [snapPoint, setSnapPoint] = useState(0);
  const progress = useSharedValue(0);
  const open = () => {
    setSnapPoint(0);
    progress.set(0);
    openOutfitsBottomSheet(dispatch);
  };

  /** The product whose heart was pressed in the sheet. */
  const [wanted, setWanted] = useState<{ id?: string; isOpen: boolean }>({ isOpen: false });

  const key = TITLES[variant];
  const heading = { title: key ? t(key) : '', isLoading, isDisabled: variant === 'none' };

  return (
    <>
      <Subheading {...heading} isLoading={isLoading || isLoadingProductDetail} onPress={open} />
      <BottomSheetModal
        isOpen={isOpen}
        snapPoints={['70%', '92%']}
        index={0}
        enablePanDownToClose
        enableOverDrag
        enableContentPanningGesture
        enableHandlePanningGesture
        handleComponent={null}
        onChange={(index) => {
          if (index < 0) return;
          setSnapPoint(index);
          progress.set(withTiming(index));
        }}
        onDismiss={() => closeOutfitsBottomSheet(dispatch)}
      >
        <OutfitHeader {...heading} snapPoint={snapPoint} progress={progress} />
        <OutfitList data={data} onPress={switchProduct} onHeartPress={(id) => setWanted({ id, isOpen: true })} />
      </BottomSheetModal>
      {wanted.id && (
        <WishlistManager
          productId={wanted.id}
          isOpen={wanted.isOpen}
          onDismiss={() => setWanted({ ...wanted, isOpen: false })}
        />
      )}
    </>
  );
}
