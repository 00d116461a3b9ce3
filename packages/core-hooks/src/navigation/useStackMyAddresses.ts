import { Routes } from 'core-routes';

import { goFlow } from './moves';
import { useAppNavigation } from './useAppNavigation';

export function useStackMyAddresses() {
  const navigation = useAppNavigation();
  return {
    /** `onlyEditing` is false where an address is wanted: a press on one then leads back to the checkout with it. */
    goMyAddresses: (onlyEditing: boolean) =>
      goFlow(navigation, Routes.MY_ADDRESSES, { name: Routes.MY_ADDRESSES_DETAIL, params: { onlyEditing } }),
    /** The form of an address, or of a new one. */
    goMyAddressesEdit: (addressId = '') =>
      goFlow(navigation, Routes.MY_ADDRESSES, { name: Routes.MY_ADDRESSES_EDIT, params: { addressId } }),
  };
}
