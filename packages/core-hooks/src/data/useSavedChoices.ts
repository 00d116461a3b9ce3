import { type CustomerDataFragment, gqlClient, useCustomerQuery } from 'core-api';

import { createSavedBrands, createSavedSizes } from '../session/savedChoices';
import { useIsUserAuthenticated } from '../session/useIsUserAuthenticated';

/** Guests have saved nothing, whatever is still cached of the customer before them. */
function useSaved<Saved>(read: (customer?: CustomerDataFragment | null) => Saved) {
  const isSignedIn = useIsUserAuthenticated();
  const { data, error, isLoading, isFetching, refetch } = useCustomerQuery(gqlClient, undefined, {
    enabled: isSignedIn,
  });
  const customer = isSignedIn ? data?.viewer : null;
  /** For editors, which can't do without what is saved. */
  const failure = isSignedIn && !data && error ? { data: undefined, error, isFetching, refetch } : undefined;
  return { saved: read(customer), isLoading, isKnown: Boolean(customer), failure };
}

export function useUserBrands() {
  const { saved, ...query } = useSaved((customer) => createSavedBrands(customer?.brands));
  return { brands: saved, ...query };
}

export function useUserSizes() {
  const { saved, ...query } = useSaved((customer) => createSavedSizes(customer?.sizes));
  return { sizes: saved, ...query };
}
