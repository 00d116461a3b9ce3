import type { AddressInput } from 'core-api';
import { joinPhoneNumber } from 'core-ui';
import { isString, removeNullValues } from 'core-utils';
import type { FieldValues } from 'react-hook-form';

/** What the form holds, as the shop takes it. An empty number is sent empty, or the old one would stay. */
export function createAddressInput({ alias, company, name, location, dialCode, phone }: FieldValues): AddressInput {
  const { city, countryIsoCode, postcode, region, stateIsoCode, street, streetNumber } = location ?? {};
  return removeNullValues({
    alias,
    company,
    firstName: name?.firstName,
    lastName: name?.lastName,
    location: removeNullValues({ city, countryIsoCode, postcode, region, stateIsoCode, street, streetNumber }),
    phone: isString(phone) && phone.trim() ? joinPhoneNumber(dialCode, phone) : '',
  });
}
