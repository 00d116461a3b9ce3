import type { LocationInput } from 'core-api';
import { type FieldValues, get } from 'react-hook-form';

type Read = (name: string) => string | null;

/** Reads what a form holds, under the names behind `group`. Servers may send a house number as a number. */
export const createReader =
  (values: FieldValues, group = ''): Read =>
  (name) => {
    const value: unknown = get(values, group + name);
    return value === null || value === undefined ? null : String(value);
  };

/** A place as the shop takes it, with each part that forms can ask for: one left out would be filled in and never sent. */
export const createLocationInput = (read: Read): Required<LocationInput> => ({
  additional: read('additional'),
  area: read('area'),
  city: read('city'),
  countryIsoCode: read('countryIsoCode'),
  postcode: read('postcode'),
  region: read('region'),
  stateIsoCode: read('stateIsoCode'),
  street: read('street'),
  streetNumber: read('streetNumber'),
});
