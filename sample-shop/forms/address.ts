/*
 * Builds the address book's form and reads posted addresses back, and lends its parts to the
 * checkout and release forms. On the way out, locationFields picks the fields by country and
 * addressDefaults turns a stored address into the nested values that fill them. On the way back,
 * the read functions report mistakes to a Check and still return a value, so reading goes on to
 * the next field. Whoever created the Check must call end() before using those values; readAddress
 * does both for the address book.
 */
import type { AddressInput, LocationInput } from 'core-api';

import type { Context } from '../context';
import { placeName } from '../data/locations';
import { dialCodeOf } from '../data/phoneCodes';
import { servedCountries } from '../data/shops';
import { type Text, text } from '../data/text';
import { refuse } from '../errors';
import { countryName } from '../records/country';
import { type Address, addressesOf } from '../world/addresses';
import { labels } from './labels';
import { FULL_PHONE, isPhoneOptional, keeps, postcodeOf, REQUIRED } from './rules';
import { createForm, type Form, type Widgets } from './schema';

/**
 * The keys are the values that the state choice posts, the names are the titles shown for them.
 */
const US_STATES: Record<string, string> = {
  CA: 'California',
  CO: 'Colorado',
  FL: 'Florida',
  IL: 'Illinois',
  NY: 'New York',
  OR: 'Oregon',
  TX: 'Texas',
  WA: 'Washington',
};

/** What an address consists of in this country. `countries` are those that the shopper may change it to. */
export function locationFields(form: Form, country: string, countries = [country]): Widgets {
  // Each case below spreads this in at its own place, because createForm numbers fields in the
  // order of the keys. Moving the spread moves the fields on the screen.
  const street = {
    street: form.field('autocomplete', labels.street),
    streetNumber: form.field('string', labels.streetNumber, { maxLength: 10 }),
  };
  // The pattern accepts the format of any listed country, since the field is drawn once while the
  // country may still change. For CZ and PL it becomes ^[0-9]{3} ?[0-9]{2}$|^[0-9]{2}-?[0-9]{3}$,
  // and readLocation later holds the value to the one country that was sent.
  const postcode = form.field('string', labels.postcode, { rule: postcodeOf(...countries), maxLength: 10 });
  switch (country) {
    case 'RO':
      return {
        region: form.field('dynamic-select', labels.region, { country }),
        city: form.field('dynamic-select', labels.city, { country, dependsOn: 'region' }),
        ...street,
        postcode,
      };
    case 'BG':
      return { city: form.field('dynamic-input', labels.city, { country }), ...street, postcode };
    case 'US':
      return {
        ...street,
        city: form.field('string', labels.city),
        stateIsoCode: form.field('choice', labels.state, {
          choices: Object.entries(US_STATES).map(([value, title]) => ({ value, title })),
        }),
        postcode,
      };
    default:
      return { ...street, city: form.field('string', labels.city), postcode };
  }
}

/**
 * The keys must match the property names in the forms, or a field starts out empty. Missing
 * optional parts become '' because JSON.stringify would drop undefined.
 */
export const addressDefaults = (address: Omit<Address, 'id' | 'alias'>) => ({
  name: { firstName: address.firstName, lastName: address.lastName },
  company: address.company ?? '',
  location: {
    countryIsoCode: address.countryIsoCode,
    street: address.street,
    streetNumber: address.streetNumber,
    city: address.city,
    postcode: address.postcode,
    region: address.region ?? '',
    stateIsoCode: address.stateIsoCode ?? '',
  },
  phone: address.phone,
});

/** The address book's form, for a new address or for one that the customer has. */
export function addressForm(context: Context, addressId?: string | null) {
  const { customer, shop } = context;
  const form = createForm(context);
  // No id, or one that is not among these addresses, gives undefined, and the form then starts as
  // a new address with the customer's name.
  const address = addressesOf(context).find(({ id }) => id === addressId);
  const country = address?.countryIsoCode ?? shop.isoCode;
  const countries = servedCountries(shop);
  return form.text(
    {
      alias: form.field('string', labels.address, { isRequired: false, maxLength: 40 }),
      name: form.group({
        firstName: form.field('string', labels.firstName),
        lastName: form.field('string', labels.lastName),
      }),
      company: form.field('string', labels.company, { isRequired: false }),
      location: form.group({
        countryIsoCode: form.field('choice', labels.country, {
          choices: countries.map((value) => ({ value, title: countryName(shop, value) })),
        }),
        ...locationFields(form, country, countries),
      }),
      phone: form.phone({
        isRequired: !isPhoneOptional(country),
        dialCode: dialCodeOf(address?.phone ?? '') ?? shop.dialCode,
      }),
    },
    address
      ? { alias: address.alias, ...addressDefaults(address) }
      : {
          name: { firstName: customer?.firstName ?? '', lastName: customer?.lastName ?? '' },
          location: { countryIsoCode: country },
          phone: '',
        },
  );
}

export interface FieldError {
  name: string;
  message: string;
}

/** Collects what is wrong with a form's values, so that the shopper sees all of it at once. */
export function createCheck({ say }: Context) {
  // One list per check, filled by fail and read by end, so a Check serves a single submission.
  const fields: FieldError[] = [];
  const fail = (name: string, message: Text) => {
    fields.push({ name, message: say(message) });
  };
  return {
    fail,
    /** The trimmed value; an empty one is a mistake. */
    required: (name: string, value: string | null | undefined) => {
      // A value made of spaces counts as empty. The caller still gets '' back and can go on
      // reading.
      if (!value?.trim()) fail(name, REQUIRED);
      return value?.trim() ?? '';
    },
    end: () => {
      const [first] = fields;
      // The first mistake lends its message to the whole error, so the order in which values are
      // read decides the headline. The full list goes along for the single fields.
      if (first) throw refuse(first.message, 'INVALID_INPUT', fields);
    },
  };
}

export type Check = ReturnType<typeof createCheck>;

const ELSEWHERE = text('We can’t send anything there from this shop');

export function readLocation(check: Check, location: LocationInput | null | undefined, country: string, group = '') {
  // With || an empty country falls back as well, not just a missing one.
  const countryIsoCode = location?.countryIsoCode || country;
  const field = (name: string) => `${group}location.${name}`;
  const postcode = check.required(field('postcode'), location?.postcode);
  const rule = postcodeOf(countryIsoCode);
  // An empty postcode has already failed as required, and the guard keeps it from getting a second
  // message. For AT, 1010 passes and 10100 fails.
  if (postcode && !keeps(rule, postcode)) check.fail(field('postcode'), rule.message);
  return {
    countryIsoCode,
    street: check.required(field('street'), location?.street),
    streetNumber: location?.streetNumber?.trim() ?? '',
    city: placeName(countryIsoCode, check.required(field('city'), location?.city)),
    postcode,
    region: location?.region ? placeName(countryIsoCode, location.region) : undefined,
    stateIsoCode: location?.stateIsoCode ?? undefined,
  };
}

export function readPhone(check: Check, phone: string | null | undefined, name = 'phone', isOptional = false) {
  const digits = (phone ?? '').replaceAll(' ', '');
  if (!digits && isOptional) return '';
  // Spaces are gone by now: +49 30 123456 is tested as +4930123456, whose 10 digits lie within the
  // 8 to 18 that the pattern allows. An empty number that is not optional fails here too, with the
  // phone message.
  if (!keeps(FULL_PHONE, digits)) check.fail(name, FULL_PHONE.message);
  return digits;
}

/** Reads an address in one of these countries, whose fields the form names behind `group`, such as "deliveryAddress.". */
export function readAddressFields(
  context: Context,
  check: Check,
  input: AddressInput | null | undefined,
  countries: string[],
  group = '',
): Omit<Address, 'id'> {
  // Stands in when the input names no country. An empty list gives '', which the country check
  // below refuses.
  const [country = ''] = countries;
  const address = {
    firstName: check.required(`${group}name.firstName`, input?.firstName),
    lastName: check.required(`${group}name.lastName`, input?.lastName),
    company: input?.company || undefined,
    ...readLocation(check, input?.location, country, group),
    // An order needs it everywhere.
    phone: readPhone(check, input?.phone, `${group}phone`, !group && isPhoneOptional(country)),
  };
  // The checkout's form only shows the country; the address book's lets shoppers choose it.
  if (!countries.includes(address.countryIsoCode))
    check.fail(`${group}location.${group ? 'countryName' : 'countryIsoCode'}`, ELSEWHERE);
  // An address in Brno without a name of its own is called "Brno, " followed by the country's
  // name.
  return {
    alias: input?.alias?.trim() || `${address.city}, ${countryName(context.shop, address.countryIsoCode)}`,
    ...address,
  };
}

export function readAddress(context: Context, input: AddressInput) {
  const check = createCheck(context);
  const address = readAddressFields(context, check, input, servedCountries(context.shop));
  // Throws if any field failed, so callers get a complete address. It has no id yet; that is left
  // to them.
  check.end();
  return address;
}
