import { replaceRoutes, useAppNavigation, useParams, useStackCart } from 'core-hooks';
import { Routes } from 'core-routes';

/** On to the delivery step: a new one in place of this screen, or the one that has opened it. */
export function useContinue() {
  const navigation = useAppNavigation();
  const { goDeliveryAndPayment } = useStackCart();
  const { shouldResetNavigation, ...params } = useParams('CartOrderCountrySelect');
  return () => {
    // Whoever has gone back meanwhile is not led on.
    if (!navigation.isFocused()) return;
    if (!shouldResetNavigation) return goDeliveryAndPayment();
    replaceRoutes(
      navigation,
      { name: Routes.CART_ORDER, params: { screen: Routes.CART_ORDER_DELIVERY_AND_PAYMENT, params } },
      [Routes.CART_COUNTRY_SELECT],
    );
  };
}
