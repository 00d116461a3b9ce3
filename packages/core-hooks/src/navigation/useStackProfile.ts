import type { ScreenIn, StackName, Target } from 'core-navigation';
import { Routes } from 'core-routes';

import { goTab, nest } from './moves';
import { useAppNavigation } from './useAppNavigation';
import { useDetails } from './useDetails';

export function useStackProfile() {
  const navigation = useAppNavigation();
  const { goOutfitDetail, goProductDetail } = useDetails(Routes.PROFILE_PRODUCT_DETAIL, Routes.PROFILE_OUTFIT_DETAIL);
  const goOrders = (target: Target<ScreenIn<'Orders'>>) =>
    goTab(navigation, Routes.PROFILE, {
      name: Routes.ORDERS,
      params: nest(target, { pop: true, initial: false }),
    });

  return {
    goAccount: () => goTab(navigation, Routes.PROFILE, { name: Routes.ACCOUNT }),
    goClub: () => goTab(navigation, Routes.PROFILE, { name: Routes.CLUB }),
    goOrdersList: () => goOrders({ name: Routes.ORDERS_LIST }),
    goOrdersDetail: (params: { orderId: string }) => goOrders({ name: Routes.ORDERS_DETAIL, params }),
    goOutfitDetail,
    goProductDetail: (productId: string, stack: StackName, imageUrl = '') =>
      goProductDetail(productId, stack, imageUrl),
  };
}
