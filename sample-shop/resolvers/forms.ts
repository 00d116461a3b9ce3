/*
 * Serves what the client needs to draw forms: the form descriptions, dial codes, places and
 * consent texts. `formSchema` returns an empty object, and the fields of `FormSchema` then build
 * the single forms from the context. Places and dial codes come from static data and do not depend
 * on the shopper.
 */
import type { ConsentEvent } from 'core-api';

import { consentsFor } from '../data/consents';
import { findTowns, places } from '../data/locations';
import { DIAL_CODES } from '../data/phoneCodes';
import { forgottenPasswordForm, loginForm, newPasswordForm, registrationForm, stockAlertForm } from '../forms/account';
import { addressForm } from '../forms/address';
import { countryName } from '../records/country';
import { shopUrl } from '../records/link';
import type { Resolvers } from './index';

export const forms: Resolvers = {
  Query: {
    formSchema: () => ({}),
    // Sorted by the translated name under the rules of the shop's language, so the order of
    // countries differs from shop to shop.
    phoneCountryCodes: (_, __, { shop, origin }) =>
      Object.entries(DIAL_CODES)
        .map(([countryIsoCode, prefix]) => ({
          countryIsoCode,
          prefix,
          title: countryName(shop, countryIsoCode),
          flag: countryIsoCode === 'XK' ? '' : `${origin}/img/flag/${countryIsoCode}.png`,
        }))
        .sort((one, other) => one.title.localeCompare(other.title, shop.language)),
    locations: (_, input: { country: string; unitId?: string | null; nameSearch?: string | null }) => {
      // The keys of `places` are matched exactly, so "cz" has to become "CZ" first.
      const country = input.country.toUpperCase();
      // A search by name wins over `unitId`, which is then ignored. Towns get an empty `subunits`
      // so that both kinds of answer have that field.
      if (input.nameSearch) return findTowns(country, input.nameSearch).map((town) => ({ ...town, subunits: [] }));
      // A country without an entry gives an empty list and not an error. Without `unitId` all
      // units of the country are returned.
      return (places[country] ?? [])
        .filter(({ id }) => !input.unitId || id === input.unitId)
        .map(({ id, name, towns }) => ({ id, name, subunits: towns }));
    },
  },
  FormSchema: {
    login: (_, __, context) => loginForm(context),
    registration: (_, __, context) => registrationForm(context),
    forgottenPassword: (_, __, context) => forgottenPasswordForm(context),
    setNewPassword: (_, __, context) => newPasswordForm(context),
    stockAlert: (_, __, context) => stockAlertForm(context),
    address: (_, { addressId }: { addressId?: string | null }, context) => addressForm(context, addressId),
    consents: (_, { event }: { event: `${ConsentEvent}` }, context) =>
      consentsFor(event, context.shop).map(({ versionId, perex, link, suffix, page }) => ({
        versionId,
        titlePerex: context.say(perex),
        titleLink: context.say(link),
        titleSuffix: context.say(suffix),
        detailUrl: page && shopUrl(context, page),
      })),
  },
};
