/*
 * Draws up the checkout's contact form for a cart and writes the posted values back into that
 * cart. contactFormType picks one of three shapes, depending on whether the order is collected and
 * whether there are saved addresses. The answers come back through takePartialAddress for a
 * collected order and takeFullAddress for a chosen or typed address. Both read contact, address
 * and billing through one Check and call end() before they assign anything to the cart, so a
 * refused form leaves its contact and addresses as they were.
 */
import type { BillingAddressInput, ConsentInput, FullAddressInput, PartialAddressInput } from 'core-api';

import { countryOf, isCollected, savedAddresses } from '../cart/offer';
import type { Context } from '../context';
import { defaultConsents } from '../data/consents';
import { places } from '../data/locations';
import { dialCodeOf } from '../data/phoneCodes';
import { findPickupPoint } from '../data/pickupPoints';
import { storeOf } from '../data/stores';
import { text } from '../data/text';
import { countryName } from '../records/country';
import { type Address, collectedAt } from '../world/addresses';
import type { Cart } from '../world/carts';
import {
  addressDefaults,
  type Check,
  createCheck,
  locationFields,
  readAddressFields,
  readLocation,
  readPhone,
} from './address';
import { labels } from './labels';
import { EMAIL, keeps } from './rules';
import { createForm, type Form, type Widgets } from './schema';

const CHOOSE = text('Choose an address', 'Vyberte adresu', 'Wähle eine Adresse', 'Vyberte adresu');

/**
 * Collection is tested first, so saved addresses make no difference to an order that is picked up.
 */
function contactFormType(context: Context, cart: Cart) {
  if (isCollected(context, cart)) return 'ADDRESS_FORM_PARTIAL';
  return savedAddresses(context, cart).length > 0 ? 'CHOOSE_ADDRESS_FORM_FULL' : 'ADDRESS_FORM_FULL';
}

/**
 * The country is fixed here: its code travels in a hidden field and its name is shown disabled.
 * That is why locationFields gets no list of other countries, and the postcode pattern covers this
 * one alone.
 */
const locationGroup = (form: Form, country: string) =>
  form.group({
    countryIsoCode: form.hidden(),
    countryName: form.field('string', labels.country, { isRequired: false, isDisabled: true }),
    ...locationFields(form, country),
  });

const billingGroup = (form: Form, country: string) =>
  form.group({
    name: form.group({
      firstName: form.field('string', labels.firstName),
      lastName: form.field('string', labels.lastName),
    }),
    company: form.field('string', labels.company, { isRequired: false }),
    identificationNumber: form.field('string', labels.companyId, { isRequired: false, maxLength: 20 }),
    vatNumber: form.field('string', labels.vatNumber, { isRequired: false, maxLength: 20 }),
    location: locationGroup(form, country),
  });

/** Romanian forms hold places by id, since their fields are lists. */
function placeDefaults(address: Address | null, country: string) {
  if (!address || country !== 'RO') return {};
  // Stored addresses hold names while the lists hold ids, so both are looked up again. The town is
  // searched within its region only, and a name that is not found gives '', which leaves the
  // choice open.
  const region = places.RO?.find(({ name }) => name === address.region);
  const city = region?.towns.find(({ name }) => name === address.city);
  return { region: region?.id ?? '', city: city?.id ?? '' };
}

function billingDefaults({ shop }: Context, billing: Address) {
  // Location is taken out of the defaults so that the country's name, which addressDefaults does
  // not supply, can be added to it.
  const { location, ...defaults } = addressDefaults(billing);
  return {
    ...defaults,
    identificationNumber: billing.companyId ?? '',
    vatNumber: billing.vatNumber ?? '',
    location: { ...location, countryName: countryName(shop, billing.countryIsoCode) },
  };
}

export function contactForm(context: Context, cart: Cart) {
  const { customer, shop } = context;
  const form = createForm(context);
  const type = contactFormType(context, cart);
  const country = countryOf(context, cart);
  const { deliveryAddress: address, billingAddress: billing } = cart;
  // Here || skips empty strings: a contact saved with phone '' still falls through to the address
  // and then to the customer. The e-mail and names below use ??, so an empty string there is kept.
  const known = cart.contact?.phone || address?.phone || customer?.phone || '';
  const email = cart.contact?.email ?? customer?.email ?? '';
  const firstName = address?.firstName ?? customer?.firstName ?? '';
  const lastName = address?.lastName ?? customer?.lastName ?? '';
  const phone = form.phone({ dialCode: dialCodeOf(known) ?? shop.dialCode });
  const note = form.field('string', labels.note, { isRequired: false, maxLength: 200 });
  const location = { countryIsoCode: country, countryName: countryName(shop, country) };
  // Without a billing address only the country is filled in, as the shopper cannot type it.
  const billingAddress = billing ? billingDefaults(context, billing) : { location };
  // Defaults apply until the cart has a contact. Afterwards its own record counts, even an empty
  // one, which whole then leaves out of the form's values.
  const consents = cart.contact?.consents ?? defaultConsents(shop);

  // Adds what the three shapes share: the note's value, the billing group and the consents.
  // Billing is spread in last, so its fields are numbered behind those of the shape.
  const whole = (fields: Widgets, defaults: Record<string, unknown>) => ({
    type,
    redirectUrl: null,
    schema: form.text(
      { ...fields, billingAddress: billingGroup(form, country) },
      {
        ...defaults,
        note: cart.contact?.note ?? '',
        billingAddress,
        ...(Object.keys(consents).length > 0 && { consents }),
      },
    ),
  });

  switch (type) {
    case 'ADDRESS_FORM_PARTIAL':
      // Names, e-mail and phone stand at the top level because a collected order asks for no
      // delivery address. The keys match the field names that takePartialAddress reports mistakes
      // under.
      return whole(
        {
          firstName: form.field('string', labels.firstName),
          lastName: form.field('string', labels.lastName),
          email: form.email(),
          phone,
          ...(country === 'DE' && {
            dhlCustomerNumber: form.field('string', labels.customerNumber, { isRequired: false, maxLength: 10 }),
          }),
          note,
        },
        {
          firstName,
          lastName,
          email,
          phone: known,
          ...(country === 'DE' && { dhlCustomerNumber: cart.contact?.customerNumber ?? '' }),
        },
      );
    case 'CHOOSE_ADDRESS_FORM_FULL': {
      const saved = savedAddresses(context, cart);
      // Keeps the cart's address selected while it is still among the saved ones, and otherwise
      // selects the first.
      const chosen = saved.find(({ id }) => id === address?.id) ?? saved[0];
      return whole(
        {
          selectedDeliveryAddress: form.hidden(),
          deliveryAddress: form.group({ email: form.email(), phone }),
          note,
        },
        { selectedDeliveryAddress: chosen?.id ?? '', deliveryAddress: { email, phone: known } },
      );
    }
    default:
      // The order of the spreads matters in the values. Names from the customer fill in when there
      // is no address, the ids from placeDefaults replace the stored region and city names, and
      // the cart's current country comes last so that an older address cannot override it.
      return whole(
        {
          deliveryAddress: form.group({
            email: form.email(),
            name: form.group({
              firstName: form.field('string', labels.firstName),
              lastName: form.field('string', labels.lastName),
            }),
            phone,
            company: form.field('string', labels.company, { isRequired: false }),
            location: locationGroup(form, country),
          }),
          note,
        },
        {
          deliveryAddress: {
            ...(address && addressDefaults(address)),
            email,
            name: { firstName, lastName },
            phone: known,
            location: {
              ...(address && addressDefaults(address).location),
              ...placeDefaults(address, country),
              ...location,
            },
          },
        },
      );
  }
}

function readEmail(check: Check, email: string | null | undefined, name: string) {
  // An empty e-mail is reported once, as missing; the pattern is tested on a non-empty value.
  const value = check.required(name, email);
  if (value && !keeps(EMAIL, value)) check.fail(name, EMAIL.message);
  return value;
}

/**
 * Turns the list into a record of strings, so true becomes "true". If a name comes twice, the
 * later value wins.
 */
const readConsents = (consents: readonly ConsentInput[] | null | undefined) =>
  Object.fromEntries((consents ?? []).map(({ name, value }) => [name, String(value)]));

function readBilling(
  context: Context,
  check: Check,
  input: BillingAddressInput | null | undefined,
  country: string,
): Address | null {
  // No billing input means no separate billing address, and nothing is checked.
  if (!input) return null;
  // Mistakes are named behind "billingAddress.", as the form groups them. The phone is '' because
  // the billing group has no such field.
  return {
    id: context.world.nextId(),
    alias: '',
    firstName: check.required('billingAddress.name.firstName', input.firstName),
    lastName: check.required('billingAddress.name.lastName', input.lastName),
    company: input.company || undefined,
    companyId: input.identificationNumber || undefined,
    vatNumber: input.vatNumber || undefined,
    ...readLocation(check, input.location, country, 'billingAddress.'),
    phone: '',
  };
}

/** Puts the contact form's values into the cart, or refuses them with a message for each field. */
export function takeFullAddress(context: Context, cart: Cart, input: FullAddressInput) {
  const check = createCheck(context);
  const country = countryOf(context, cart);
  const { deliveryAddress, selectedDeliveryAddress: selectedId } = input;
  const email = readEmail(check, input.email, 'deliveryAddress.email');
  let address: Address | undefined;
  let phone = deliveryAddress?.phone ?? '';
  // An empty string counts as a selection too: it matches no saved address and ends in the message
  // to choose one. Typed address fields are read only when no selection was sent.
  if (typeof selectedId === 'string') {
    address = savedAddresses(context, cart).find(({ id }) => id === selectedId);
    // A number typed into the form goes before the saved address's own, and either one has to pass
    // the check. It ends up in the cart's contact; the saved address is not changed.
    if (address) phone = readPhone(check, phone || address.phone, 'deliveryAddress.phone');
    else check.fail('selectedDeliveryAddress', CHOOSE);
  } else {
    // With the cart's country as the only one allowed, an address sent for another country fails
    // under the country name that the form shows.
    const typed = readAddressFields(context, check, deliveryAddress, [country], 'deliveryAddress.');
    address = { ...typed, id: context.world.nextId() };
    phone = typed.phone;
  }
  const billing = readBilling(context, check, input.billingAddress, country);
  // Billing is read before this, so its mistakes are reported together with the others. The
  // assignments to the cart must stay below.
  check.end();
  cart.contact = { email, phone, note: input.note || null, consents: readConsents(input.consents) };
  cart.deliveryAddress = address ?? null;
  cart.billingAddress = billing;
}

export function takePartialAddress(context: Context, cart: Cart, input: PartialAddressInput) {
  const check = createCheck(context);
  const { shop, house } = context;
  const point = cart.pickupPointId ? findPickupPoint(shop, cart.pickupPointId) : undefined;
  // The order goes to the chosen pickup point, or to the store if there is none or its id finds
  // nothing.
  const place = (point ?? storeOf(shop, house)).address;
  // The place is spread in first, so that the shopper's names and phone and the cart's country win
  // over whatever it brings.
  const address: Address = {
    id: context.world.nextId(),
    ...collectedAt(place),
    firstName: check.required('firstName', input.firstName),
    lastName: check.required('lastName', input.lastName),
    countryIsoCode: countryOf(context, cart),
    phone: readPhone(check, input.phone),
  };
  const email = readEmail(check, input.email, 'email');
  const billing = readBilling(context, check, input.billingAddress, countryOf(context, cart));
  check.end();
  const customerNumber = input.dhlCustomerNumber || undefined;
  // The contact is replaced as a whole, so a customer number that is left empty also clears an
  // earlier one.
  cart.contact = {
    email,
    phone: address.phone,
    note: input.note || null,
    customerNumber,
    consents: readConsents(input.consents),
  };
  cart.deliveryAddress = address;
  cart.billingAddress = billing;
}
