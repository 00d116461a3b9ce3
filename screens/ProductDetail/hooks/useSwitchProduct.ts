import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { HomeParamList } from 'core-navigation';
import { useProductOverlayDispatch, useResetProductStore } from 'core-stores';

import { useProductDetailParams } from './useProductDetailParams';

/** Whichever stack the screen is in: the parameters are the same. */
type ProductNavigation = NavigationProp<HomeParamList, 'TrovanaProductDetail'>;

/**
 * Gives a function that turns the product's screen to another product: another colour, a linked product, one of an
 * outfit. The old one stays under a veil until the new one is there.
 */
export function useSwitchProduct() {
  const navigation = useNavigation<ProductNavigation>();
  const { productId, stack } = useProductDetailParams();
  const resetProduct = useResetProductStore();
  const { show } = useProductOverlayDispatch(stack);

  return (nextId: string) => {
    if (nextId === productId) return;
    resetProduct(stack);
    show();
    navigation.setParams({ productId: nextId, stack, imageUrl: undefined });
  };
}
