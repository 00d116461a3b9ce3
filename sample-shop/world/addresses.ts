import type { StoreAddressDataFragment } from 'core-api';

import { type Context, shopperKey } from '../context';
import { sampleAddressesIn } from '../data/addresses';

/** Somebody's address, saved or typed into an order. */
export interface Address {
  id: string;
  alias: string;
  company?: string;
  companyId?: string;
  vatNumber?: string;
  firstName: string;
  lastName: string;
  street: string;
  streetNumber: string;
  city: string;
  postcode: string;
  countryIsoCode: string;
  phone: string;
  region?: string;
  stateIsoCode?: string;
}

function createSampleAddresses({ customer, shop }: Context): Address[] {
  if (!customer) return [];
  const { id, firstName = '', lastName = '', phone = '+420601234567', addressCount = 0 } = customer;
  return sampleAddressesIn(shop.code)
    .slice(0, addressCount)
    .map((address, index) => ({
      ...(index === 0 ? { alias: 'Home' } : { alias: 'Work', company: 'Studio Lom' }),
      ...address,
      id: `${shop.id}${id}${index + 1}`,
      firstName,
      lastName,
      countryIsoCode: shop.isoCode,
      phone: `${shop.dialCode}${phone.slice(-9)}`,
    }));
}

/** What stands on a parcel that somebody collects in a store or at a pickup point. */
export const collectedAt = (place: StoreAddressDataFragment | null | undefined) => ({
  alias: place?.name ?? '',
  company: place?.name ?? undefined,
  street: place?.street ?? '',
  streetNumber: '',
  city: place?.city ?? '',
  postcode: place?.zip ?? '',
});

/** The signed-in customer's address book. Every country shop has its own, with addresses in its country. */
export function addressesOf(context: Context): Address[] {
  if (!context.customer) return [];
  const { addressBooks } = context.world;
  const key = shopperKey(context);
  let addresses = addressBooks.get(key);
  if (!addresses) {
    addresses = createSampleAddresses(context);
    addressBooks.set(key, addresses);
  }
  return addresses;
}
