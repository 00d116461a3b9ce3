import type { AddressDataFragment } from 'core-api';

const FIELDS = [
  'firstName',
  'lastName',
  'company',
  'street',
  'streetNumber',
  'postcode',
  'city',
] as const satisfies (keyof AddressDataFragment)[];

/** An address that was typed twice has two origins, or none: what stands in it tells. Invoices need no phone number. */
export function isOtherAddress(billing: AddressDataFragment, delivery?: AddressDataFragment | null) {
  if (!delivery) return true;
  if (billing.originId && billing.originId === delivery.originId) return false;
  return (
    FIELDS.some((field) => (billing[field] ?? '') !== (delivery[field] ?? '')) ||
    billing.country?.isoCode !== delivery.country?.isoCode
  );
}
