import type { AddressInput } from 'core-api';
import { createLocationInput, createReader, joinPhoneNumber } from 'core-ui';
import { removeNullValues } from 'core-utils';
import type { FieldValues } from 'react-hook-form';

/** What the form holds, as the shop takes it. An empty number is sent empty, or the old one would stay. */
export function createAddressInput(values: FieldValues): AddressInput {
  const read = createReader(values);
  return removeNullValues<Required<AddressInput>>({
    alias: read('alias'),
    company: read('company'),
    firstName: read('name.firstName'),
    lastName: read('name.lastName'),
    location: removeNullValues(createLocationInput(createReader(values, 'location.'))),
    phone: joinPhoneNumber(values.dialCode, values.phone),
  });
}
