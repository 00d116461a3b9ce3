import type { OutfitDetailParams, ProductDetailParams, ScreenName, Screens, StackName } from 'core-navigation';
import { useResetProductStore } from 'core-stores';

import { askForProduct, openAfterAsking } from './askAhead';
import { replaceRoutes } from './moves';
import { useAppNavigation } from './useAppNavigation';

type ScreenWith<Params> = { [Name in ScreenName]: Screens[Name] extends Params ? Name : never }[ScreenName];

/** Opens products and outfits in the calling screen's stack, which never holds two of either. */
export function useDetails(productRoute: ScreenWith<ProductDetailParams>, outfitRoute: ScreenWith<OutfitDetailParams>) {
  const navigation = useAppNavigation();
  const resetProduct = useResetProductStore();

  return {
    goOutfitDetail: (id: string, stack: StackName, image?: string) => {
      if (navigation.isFocused()) replaceRoutes(navigation, { name: outfitRoute, params: { id, image, stack } });
    },
    goProductDetail: (productId: string, stack: StackName, imageUrl?: string) => {
      if (!navigation.isFocused()) return;
      askForProduct(productId);
      openAfterAsking(() => {
        // The second of two quick taps would build the product's screen anew.
        if (!navigation.isFocused()) return;
        resetProduct(stack);
        replaceRoutes(navigation, { name: productRoute, params: { imageUrl, productId, stack } });
      });
    },
  };
}
