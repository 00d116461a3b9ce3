import type { StackName } from 'core-navigation';
import { Routes } from 'core-routes';
import { useResetProductStore } from 'core-stores';

import { goTab, nest, replaceRoutes } from './moves';
import { useAppNavigation } from './useAppNavigation';

export function useStackProfile() {
  const navigation = useAppNavigation();
  const resetProduct = useResetProductStore();
  const goOrders = (screen: string, params?: object) =>
    goTab(navigation, Routes.PROFILE, {
      name: Routes.ORDERS,
      params: nest([screen], params, { pop: true, initial: false }),
    });

  return {
    goAccount: () => goTab(navigation, Routes.PROFILE, { name: Routes.ACCOUNT }),
    goOrdersList: () => goOrders(Routes.ORDERS_LIST),
    goOrdersDetail: (params: { orderId: string }) => goOrders(Routes.ORDERS_DETAIL, params),
    goOutfitDetail: (id: string, stack: StackName, image?: string) =>
      replaceRoutes(navigation, { name: Routes.PROFILE_OUTFIT_DETAIL, params: { id, image, stack } }),
    goProductDetail: (productId: string, stack: StackName, imageUrl = '') => {
      resetProduct(stack);
      replaceRoutes(navigation, { name: Routes.PROFILE_PRODUCT_DETAIL, params: { imageUrl, productId, stack } });
    },
  };
}
