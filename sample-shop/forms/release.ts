/*
 * Draws up the registration form for a release in one country and checks a registration that was
 * posted. releaseForm returns the form as JSON text, filled from the customer and the first saved
 * address. checkRegistration returns nothing: it adds mistakes to the caller's Check, and the
 * caller has to call end() on it to refuse the input.
 */
import { randomUUID } from 'node:crypto';
import type { RaffleRegistrationInput } from 'core-api';

import type { Context } from '../context';
import { DIAL_CODES, dialCodeOf } from '../data/phoneCodes';
import { releaseCountries } from '../data/releases';
import { countryName } from '../records/country';
import { addressesOf } from '../world/addresses';
import { type Check, locationFields, readPhone } from './address';
import { labels } from './labels';
import { EMAIL, keeps, postcodeOf } from './rules';
import { createForm, type Widget } from './schema';

/** A country whose form was saved half-finished. */
const BROKEN = 'LU';

/** A widget that only the website knows. */
const signature: Widget = { type: 'string', widget: 'signature' };

/** The contact fields stand at the top, the address in a group behind them; the app shows two sections. */
export function releaseForm(context: Context, countryIsoCode?: string | null) {
  const { customer, shop } = context;
  const country = countryIsoCode || shop.isoCode;
  // Returned before anything is built: the text stops in the middle of the JSON, so parsing it
  // fails.
  if (country === BROKEN) return '{"type":"object","properties":{"email":';
  const form = createForm(context);
  const phone = customer?.phone ?? '';
  const [address] = addressesOf(context);
  // Street, city and postcode are filled in only if the address lies in the requested country.
  // With an address in CZ and a form for DE they stay empty, while name, e-mail and phone are
  // kept.
  const isHere = address?.countryIsoCode === country;
  // The five fields at the top are numbered 1 to 5 and the country in the delivery group gets 6,
  // while the group itself keeps its own propertyOrder of 1.
  return form.text(
    {
      _csrf_token: form.hidden(),
      email: form.email(),
      phone: form.phone({ dialCode: dialCodeOf(phone) ?? DIAL_CODES[country] }),
      firstName: form.field('string', labels.firstName),
      lastName: form.field('string', labels.lastName),
      delivery: form.group(
        {
          countryIsoCode: form.field('choice', labels.country, {
            choices: [...releaseCountries.map(({ isoCode }) => isoCode), 'CH'].map((value) => ({
              value,
              title: countryName(shop, value),
            })),
          }),
          ...locationFields(form, country),
          ...(country === 'GB' && { signature }),
        },
        1,
      ),
    },
    {
      _csrf_token: randomUUID(),
      email: customer?.email ?? '',
      phone,
      firstName: customer?.firstName ?? '',
      lastName: customer?.lastName ?? '',
      delivery: {
        countryIsoCode: country,
        street: isHere ? address.street : '',
        streetNumber: isHere ? address.streetNumber : '',
        city: isHere ? address.city : '',
        postcode: isHere ? address.postcode : '',
      },
    },
  );
}

/** Names what is wrong by the path of the value in the input. */
export function checkRegistration(context: Context, check: Check, input: RaffleRegistrationInput) {
  const { delivery } = input;
  const email = check.required('email', input.email);
  if (email && !keeps(EMAIL, email)) check.fail('email', EMAIL.message);
  check.required('firstName', input.firstName);
  check.required('lastName', input.lastName);
  // Called for its check alone. No number is optional here, so an empty one fails as well.
  readPhone(check, input.phone);
  check.required('delivery.street', delivery.street);
  check.required('delivery.city', delivery.city);
  // The format follows the delivery country, or the shop's own if none was sent.
  const rule = postcodeOf(delivery.countryIsoCode || context.shop.isoCode);
  if (!keeps(rule, delivery.postcode ?? '')) check.fail('delivery.postCode', rule.message);
}
