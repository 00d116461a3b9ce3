import { useIsFocused, useNavigationState } from '@react-navigation/native';
import { navigate, useAppNavigation } from 'core-hooks';
import { Routes } from 'core-routes';
import { useAppLoaderStore, useUserStore } from 'core-stores';
import { shopFlags } from 'core-ui';

export function useIntroduction() {
  const navigation = useAppNavigation();
  const hasFocus = useIsFocused();
  const step = useNavigationState((state) => state.index);
  const isLoaded = useAppLoaderStore.use.isLoaded();
  // Some shops serve no single country.
  const countryName = useUserStore((state) => state.countryName || state.name);
  const currency = useUserStore.use.currency();
  const id = useUserStore.use.id();
  const hasShop = useUserStore((state) => Boolean(state.language && state.name && state.currency));

  return {
    countryName,
    currency,
    handleCountries: () => navigate(navigation, Routes.CHANGE_SHOP, { location: Routes.WELCOME_COUNTRIES }),
    hasShop,
    icon: id ? shopFlags[id] : undefined,
    /** Also while the list of countries lies over the first step. */
    isFocused: hasFocus || step === 0,
    isLoaded,
  };
}
