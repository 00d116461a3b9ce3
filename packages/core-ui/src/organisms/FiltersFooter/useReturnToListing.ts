import { useSafeGoBack, useStackHome, useStackShopping } from 'core-hooks';
import type { FilterBarState } from 'core-navigation';
import { Logger } from 'core-utils';

/** Closes the filter screens by going to the listing that they belong to, which mostly lies right beneath. */
export function useReturnToListing({ categoryId, brandId, query, stack }: FilterBarState) {
  const home = useStackHome();
  const shopping = useStackShopping();
  const goBack = useSafeGoBack();

  return () => {
    if (stack === 'Outfits') return home.goOutfitListing();
    const tab = stack.startsWith('Shopping') ? shopping : home;
    if (categoryId) return tab.goListingCategories({ categoryId });
    if (brandId) return tab.goListingBrands({ brandId });
    if (query) return tab.goSearchResult(query);
    Logger.sentry.captureMessage('FilterFooter - No route found');
    return goBack();
  };
}
