import { Contact_Form_Type, type FullAddressInput, type LocationInput, type PartialAddressInput } from 'core-api';
import { createUnitIdKey, joinPhoneNumber } from 'core-ui';
import { isObject } from 'core-utils';
import { type FieldValues, get } from 'react-hook-form';

type Read = (name: string) => string | null;

/** Servers may send a house number as a number. */
const createReader =
  (values: FieldValues): Read =>
  (name) => {
    const value: unknown = get(values, name);
    return value === null || value === undefined ? null : String(value);
  };

/** A place that was picked from the shop's list goes by its id, except for Bulgarian cities. */
function createLocation(read: Read, group: string): LocationInput {
  const readPart = (part: string) => read(`${group}.location.${part}`);
  const readPlace = (part: string) => readPart(createUnitIdKey(part)) || readPart(part);
  const countryIsoCode = readPart('countryIsoCode');
  return {
    additional: readPart('additional'),
    area: readPart('area'),
    city: (countryIsoCode === 'BG' ? readPart('city') : readPlace('city')) ?? '',
    countryIsoCode,
    postcode: readPart('postcode'),
    region: readPlace('region'),
    stateIsoCode: readPart('stateIsoCode'),
    street: readPart('street'),
    streetNumber: readPart('streetNumber'),
  };
}

/** Only somebody with a whole name gets an invoice of their own. */
function createBillingAddress(read: Read) {
  const firstName = read('billingAddress.name.firstName');
  const lastName = read('billingAddress.name.lastName');
  if (!firstName || !lastName) return null;
  return {
    company: read('billingAddress.company'),
    firstName,
    identificationNumber: read('billingAddress.identificationNumber'),
    lastName,
    location: createLocation(read, 'billingAddress'),
    vatNumber: read('billingAddress.vatNumber'),
  };
}

/** What the switches show: the form's own answers, and what the shopper has made of them. */
export const readConsents = (consents: unknown): Record<string, boolean> =>
  Object.fromEntries(
    Object.entries(isObject(consents) ? consents : {}).map(([versionId, value]) => [versionId, value === 'true']),
  );

const createConsents = ({ consents }: FieldValues) =>
  Object.entries(readConsents(consents)).map(([name, value]) => ({ name, value }));

const createPhone = (values: FieldValues, name: string) => joinPhoneNumber(values.dialCode, get(values, name));

export function createFullAddressInput(values: FieldValues, type: Contact_Form_Type) {
  const read = createReader(values);
  return {
    billingAddress: createBillingAddress(read),
    consents: createConsents(values),
    deliveryAddress: {
      alias: read('deliveryAddress.alias'),
      company: read('deliveryAddress.company'),
      firstName: read('deliveryAddress.name.firstName'),
      lastName: read('deliveryAddress.name.lastName'),
      location: createLocation(read, 'deliveryAddress'),
      phone: createPhone(values, 'deliveryAddress.phone'),
    },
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
    billingAddress: createBillingAddress(read),
    consents: createConsents(values),
    dhlCustomerNumber: read('dhlCustomerNumber'),
    email: read('email'),
    firstName: read('firstName'),
    lastName: read('lastName'),
    note: read('note'),
    phone: createPhone(values, 'phone'),
  } satisfies PartialAddressInput;
}
