import { prefetch, useAvailabilityQuery, useProductDetailQuery } from 'core-api';
import type { OutfitDetailParams, ProductDetailParams, ScreenName, Screens, StackName } from 'core-navigation';
import { useResetProductStore } from 'core-stores';

import { replaceRoutes } from './moves';
import { useAppNavigation } from './useAppNavigation';

type ScreenWith<Params> = { [Name in ScreenName]: Screens[Name] extends Params ? Name : never }[ScreenName];

/** The answers are on their way while the screen is built. It drops them itself. */
function askForProduct(id: string) {
  void prefetch(useProductDetailQuery, { id }, { gcTime: 0 });
  void prefetch(useAvailabilityQuery, { id }, { gcTime: 0 });
}

/** Opens products and outfits in the calling screen's stack, which never holds two of either. */
export function useDetails(productRoute: ScreenWith<ProductDetailParams>, outfitRoute: ScreenWith<OutfitDetailParams>) {
  const navigation = useAppNavigation();
  const resetProduct = useResetProductStore();

  return {
    goOutfitDetail: (id: string, stack: StackName, image?: string) => {
      if (navigation.isFocused()) replaceRoutes(navigation, { name: outfitRoute, params: { id, image, stack } });
    },
    goProductDetail: (productId: string, stack: StackName, imageUrl?: string) => {
      // The second of two quick taps would build the product's screen anew.
      if (!navigation.isFocused()) return;
      askForProduct(productId);
      resetProduct(stack);
      replaceRoutes(navigation, { name: productRoute, params: { imageUrl, productId, stack } });
    },
  };
}
