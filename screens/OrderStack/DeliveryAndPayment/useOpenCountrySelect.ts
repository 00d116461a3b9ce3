import { navigate, useAppNavigation } from 'core-hooks';
import { Routes } from 'core-routes';

/** Opens the countries that the shop delivers to. The delivery step stays beneath. */
export function useOpenCountrySelect() {
  const navigation = useAppNavigation();
  return () => navigate(navigation, Routes.CART_COUNTRY_SELECT, { shouldResetNavigation: false });
}
