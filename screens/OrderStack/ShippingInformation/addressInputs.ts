import {
  type AddressInput,
  type BillingAddressInput,
  Contact_Form_Type,
  type FullAddressInput,
  type LocationInput,
  type PartialAddressInput,
} from 'core-api';
import { createLocationInput, createReader, createUnitIdKey, joinPhoneNumber } from 'core-ui';
import { type FieldValues, get } from 'react-hook-form';

/** A place that was picked from the shop's list goes by its id, except for Bulgarian cities. */
function createLocation(values: FieldValues, group: string): Required<LocationInput> {
  const read = createReader(values, `${group}.location.`);
  const readPlace = (part: string) => read(createUnitIdKey(part)) || read(part);
  const location = createLocationInput(read);
  return {
    ...location,
    city: (location.countryIsoCode === 'BG' ? location.city : readPlace('city')) ?? '',
    region: readPlace('region'),
  };
}

/** Only somebody with a whole name gets an invoice of their own. */
function createBillingAddress(values: FieldValues): Required<BillingAddressInput> | null {
  const read = createReader(values, 'billingAddress.');
  const firstName = read('name.firstName');
  const lastName = read('name.lastName');
  if (!firstName || !lastName) return null;
  return {
    company: read('company'),
    firstName,
    identificationNumber: read('identificationNumber'),
    lastName,
    location: createLocation(values, 'billingAddress'),
    vatNumber: read('vatNumber'),
  };
}

/** What the switches show: the form's own answers, and what the shopper has made of them. */
export const readConsents = (consents: unknown): Record<string, boolean> =>
  Object.fromEntries(Object.entries(Object(consents)).map(([versionId, value]) => [versionId, value === 'true']));

const createConsents = ({ consents }: FieldValues) =>
  Object.entries(readConsents(consents)).map(([name, value]) => ({ name, value }));

const createPhone = (values: FieldValues, name: string) => joinPhoneNumber(values.dialCode, get(values, name));

export function createFullAddressInput(values: FieldValues, type: Contact_Form_Type) {
  const read = createReader(values);
  return {
    billingAddress: createBillingAddress(values),
    consents: createConsents(values),
    deliveryAddress: {
      alias: read('deliveryAddress.alias'),
      company: read('deliveryAddress.company'),
      firstName: read('deliveryAddress.name.firstName'),
      lastName: read('deliveryAddress.name.lastName'),
      location: createLocation(values, 'deliveryAddress'),
      phone: createPhone(values, 'deliveryAddress.phone'),
    } satisfies Required<AddressInput>,
    email: read('deliveryAddress.email'),
    note: read('note'),
    ...(type === Contact_Form_Type.ChooseAddressFormFull && {
      selectedDeliveryAddress: read('selectedDeliveryAddress'),
    }),
  } satisfies FullAddressInput;
}

export function createPartialAddressInput(values: FieldValues) {
  const read = createReader(values);
  return {
    billingAddress: createBillingAddress(values),
    consents: createConsents(values),
    dhlCustomerNumber: read('dhlCustomerNumber'),
    email: read('email'),
    firstName: read('firstName'),
    lastName: read('lastName'),
    note: read('note'),
    phone: createPhone(values, 'phone'),
  } satisfies Required<PartialAddressInput>;
}
