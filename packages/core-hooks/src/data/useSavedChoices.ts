import { type CustomerDataFragment, gqlClient, useCustomerQuery } from 'core-api';

import { createSavedBrands, createSavedSizes } from '../session/savedChoices';
import { useIsUserAuthenticated } from '../session/useIsUserAuthenticated';

/** Guests have saved nothing, whatever is still cached of the customer before them. */
function useSaved<Saved>(read: (customer?: CustomerDataFragment | null) => Saved) {
  const isSignedIn = useIsUserAuthenticated();
  const { data, isLoading, error } = useCustomerQuery(gqlClient, undefined, { enabled: isSignedIn });
  return { saved: read(isSignedIn ? data?.viewer : null), isLoading, error };
}

export function useUserBrands() {
  const { saved, ...query } = useSaved((customer) => createSavedBrands(customer?.brands));
  return { brands: saved, ...query };
}

export function useUserSizes() {
  const { saved, ...query } = useSaved((customer) => createSavedSizes(customer?.sizes));
  return { sizes: saved, ...query };
}
