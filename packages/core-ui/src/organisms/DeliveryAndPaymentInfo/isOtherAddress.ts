import type { AddressDataFragment } from 'core-api';

const FIELDS = [
  'firstName',
  'lastName',
  'company',
  'street',
  'streetNumber',
  'postcode',
  'city',
  'phone',
] as const satisfies (keyof AddressDataFragment)[];

/** Addresses that were typed for this order alone have no origin in the address book: their content tells. */
export function isOtherAddress(billing: AddressDataFragment, delivery?: AddressDataFragment | null) {
  if (!delivery) return true;
  if (billing.originId || delivery.originId) return billing.originId !== delivery.originId;
  return (
    FIELDS.some((field) => (billing[field] ?? '') !== (delivery[field] ?? '')) ||
    billing.country?.isoCode !== delivery.country?.isoCode
  );
}
