import type { CartOrderParamList } from 'core-navigation';
import { Routes } from 'core-routes';

import { goTab, navigate, nest, resetTo } from './moves';
import { useAppNavigation } from './useAppNavigation';

export function useStackCart() {
  const navigation = useAppNavigation();
  const go = (screen: string, params?: object) => navigate(navigation, Routes.CART_ORDER, nest([screen], params));

  return {
    goDeliveryAndPayment: (reset = false) =>
      reset ? resetTo(navigation, Routes.CART_ORDER_DELIVERY_AND_PAYMENT) : go(Routes.CART_ORDER_DELIVERY_AND_PAYMENT),
    goHome: () => goTab(navigation, Routes.HOME, { name: Routes.TROVANA }),
    goMyCart: () => goTab(navigation, Routes.MY_CART, { name: Routes.MY_CART_DETAIL }),
    goPayments: (params: CartOrderParamList['CartOrderPayments']) => go(Routes.CART_ORDER_PAYMENTS, params),
    goShippingInformation: () => go(Routes.CART_ORDER_SHIPPING_INFORMATION),
    goSummary: () => go(Routes.CART_ORDER_SUMMARY),
    goThankYou: (params: CartOrderParamList['CartOrderThankYou']) => go(Routes.CART_ORDER_THANK_YOU, params),
  };
}
