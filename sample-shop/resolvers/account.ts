/*
 * Answers the app's account requests: registering, signing in, resetting a password, and editing
 * the profile, addresses, sizes and brands. Registration and both kinds of login end in `signIn`,
 * which ties the customer to the context, the session and a fresh token. Edits first pass
 * `signedIn`, change the world's data in place and then answer with `payload`. Since `payload`
 * reads the context when it is called, it has to come after the change.
 */
import type {
  AddressInput,
  ConsentInput,
  CreateCustomerInput,
  DeviceInput,
  ExternalLoginInput,
  LoginInput,
  ResetPasswordInput,
  SizeInput,
  UpdateCustomerInput,
} from 'core-api';

import { type Context, setToken } from '../context';
import { findBrand } from '../data/catalogue';
import { consentsFor } from '../data/consents';
import { text } from '../data/text';
import { refuse } from '../errors';
import { readAddress } from '../forms/address';
import { EMAIL, keeps, PASSWORD } from '../forms/rules';
import { customerRecord, ecommerceRecord } from '../records/customer';
import {
  type Customer,
  findByEmail,
  findByPassword,
  issueReset,
  issueToken,
  redeemReset,
  revokeTokens,
  setPassword,
} from '../world/accounts';
import { addressesOf } from '../world/addresses';
import { takeGuestCart } from '../world/carts';
import type { Resolvers } from './index';

const WRONG_PASSWORD = text(
  'The e-mail or the password is not right',
  'E-mail nebo heslo nesouhlasí',
  'E-Mail oder Passwort stimmt nicht',
  'E-mail alebo heslo nesedí',
);
const TAKEN = text(
  'This e-mail already has an account. Sign in instead.',
  'Tento e-mail už účet má. Přihlaste se.',
  'Diese E-Mail hat schon ein Konto. Melde dich an.',
  'Tento e-mail už účet má. Prihláste sa.',
);
const AGREE = text(
  'Please agree to the terms to create an account',
  'Pro založení účtu prosím odsouhlaste podmínky',
  'Bitte stimme den Bedingungen zu, um ein Konto anzulegen',
  'Na založenie účtu prosím odsúhlaste podmienky',
);
const OLD_LINK = text(
  'This link has expired. Ask for a new one.',
  'Platnost odkazu vypršela. Požádejte o nový.',
  'Dieser Link ist abgelaufen. Fordere einen neuen an.',
  'Platnosť odkazu vypršala. Požiadajte o nový.',
);
const SIGN_IN = text(
  'Please sign in first',
  'Nejdříve se prosím přihlaste',
  'Bitte melde dich zuerst an',
  'Najskôr sa prosím prihláste',
);
const BAD_DATE = text(
  'Check the date of birth',
  'Zkontrolujte datum narození',
  'Prüfe das Geburtsdatum',
  'Skontrolujte dátum narodenia',
);
const NO_ADDRESS = text(
  'This address is no longer saved',
  'Tato adresa už není uložená',
  'Diese Adresse ist nicht mehr gespeichert',
  'Táto adresa už nie je uložená',
);
const REFUSED_TOKEN = text(
  'The sign-in service did not confirm who you are',
  'Přihlašovací služba nepotvrdila, kdo jste',
  'Der Anmeldedienst hat dich nicht bestätigt',
  'Prihlasovacia služba nepotvrdila, kto ste',
);

/** The signed-in customer; guests are refused. */
export function signedIn({ customer, say }: Context) {
  // The code lets a caller tell a missing login from other refusals, whatever the language of the
  // message.
  if (!customer) throw refuse(say(SIGN_IN), 'UNAUTHENTICATED');
  return customer;
}

/**
 * Takes no customer: it shows whoever the context holds at that moment.
 */
const payload = (context: Context) => ({
  viewer: customerRecord(context),
  viewerEcommerce: ecommerceRecord(context),
});

/**
 * The one way in for new, returning and external customers. The customer is set on the context
 * first, because `takeGuestCart` and `payload` are given nothing but the context.
 */
function signIn(context: Context, customer: Customer) {
  context.customer = customer;
  const session = context.world.sessions.get(context.guestId);
  // The session is found by the guest's id, which stays the same through the login. Without a
  // session this step is skipped and the login goes on.
  if (session) session.customerId = customer.id;
  setToken(context, issueToken(context.world.accounts, customer));
  takeGuestCart(context);
  return payload(context);
}

/**
 * Gives one message twice, as the refusal itself and as the error of the named field, so a form
 * can show it beside the input. It returns the error; callers must throw it.
 */
const refuseField = ({ say }: Context, name: string, message: Parameters<Context['say']>[0]) =>
  refuse(say(message), undefined, [{ name, message: say(message) }]);

/**
 * Consents that are missing, or listed with a false value, count as not given.
 */
const hasAgreed = (consents: readonly ConsentInput[] | null | undefined, id: string) =>
  consents?.some(({ name, value }) => name === id && value) ?? false;

/**
 * All refusals come before the customer is stored, so a failed registration leaves no account
 * behind. An external login given here is stored as type and token, the pair by which
 * `loginExternal` later finds the customer.
 */
async function register(context: Context, input: CreateCustomerInput) {
  const { accounts } = context.world;
  const { email, password, externalLogin, firstName, lastName } = input;
  if (!keeps(EMAIL, email)) throw refuseField(context, 'email', EMAIL.message);
  if (findByEmail(accounts, email)) throw refuseField(context, 'email', TAKEN);
  // Only somebody who comes with an external login may leave the password out; for others a
  // missing one is tested as an empty text.
  if (!externalLogin && !keeps(PASSWORD, password ?? '')) throw refuseField(context, 'password', PASSWORD.message);
  const [terms] = consentsFor('REGISTRATION', context.shop);
  // Only the first registration consent is compulsory, and only if it has a version. The app sends
  // that version's id as the consent's name.
  if (terms?.versionId && !hasAgreed(input.consents, terms.versionId)) throw refuse(context.say(AGREE));
  const customer: Customer = {
    id: context.world.nextId(),
    email: email.trim(),
    password: null,
    firstName: firstName ?? undefined,
    lastName: lastName ?? undefined,
    phone: input.phone ? `${input.dialCode ?? ''}${input.phone}` : undefined,
    registeredAt: new Date().toISOString(),
    sizes: [],
    brands: [],
    externalLogins: externalLogin ? [{ type: externalLogin.type, token: externalLogin.accessToken }] : [],
    club: { spentEuros: 0, vipUntil: null },
  };
  // At once, so that a second press of the button doesn't open a second account.
  accounts.customers.set(customer.id, customer);
  // The record holds null as its password until this finishes, and keeps it when only an external
  // login was given.
  if (password) await setPassword(customer, password);
  return signIn(context, customer);
}

/** What the social service tells of somebody the shop doesn't know yet. Apple keeps the names to itself. */
const externalUser = ({ type, accessToken }: ExternalLoginInput) => ({
  type,
  accessToken,
  email: type === 'APPLE' ? null : `shopper@${type.toLowerCase()}.example`,
  firstName: type === 'APPLE' ? null : 'Alex',
  lastName: type === 'APPLE' ? null : 'Novak',
});

/**
 * A known pair of type and token signs in. An unknown one isn't an error: the viewer is null and
 * `externalUserData` carries what is known of the person, along with the token that `register`
 * accepts as `externalLogin`.
 */
function loginExternal(context: Context, input: ExternalLoginInput) {
  // A blank token is refused before the search, so it can't be matched with a stored one or lead
  // on to a registration.
  if (!input.accessToken.trim()) throw refuse(context.say(REFUSED_TOKEN));
  const customer = [...context.world.accounts.customers.values()].find(({ externalLogins }) =>
    externalLogins.some(({ type, token }) => type === input.type && token === input.accessToken),
  );
  if (customer) return signIn(context, customer);
  return { viewer: null, viewerEcommerce: null, externalUserData: externalUser(input) };
}

/**
 * A malformed e-mail is refused aloud, since that tells nothing about accounts. The mail is put at
 * the front of the outbox, so the newest comes first.
 */
function sendReset(context: Context, email: string) {
  if (!keeps(EMAIL, email)) throw refuseField(context, 'email', EMAIL.message);
  const customer = findByEmail(context.world.accounts, email);
  // Whether an address has an account is nobody else's business: the answer is the same without one.
  if (customer)
    context.world.outbox.unshift({
      to: customer.email,
      link: `${context.origin}/auth/forgot-password/new-password/${issueReset(context.world.accounts, customer)}`,
    });
  return true;
}

async function setNewPassword(context: Context, password: string, token: string) {
  // The password is checked before the token is redeemed, so one that breaks the rule is refused
  // without touching the link.
  if (!keeps(PASSWORD, password)) throw refuseField(context, 'value', PASSWORD.message);
  const customer = redeemReset(context.world.accounts, token);
  if (!customer) throw refuse(context.say(OLD_LINK));
  await setPassword(customer, password);
  // Tokens issued before the reset are revoked, and none is issued here: the customer signs in
  // afresh with the new password.
  revokeTokens(context.world.accounts, customer);
  return true;
}

/**
 * Refuses what can't be parsed and dates still to come, and keeps only the day, in UTC. A plain
 * `1990-05-17` is read as midnight UTC and so comes back as `1990-05-17`.
 */
function readBirthdate(context: Context, birthdate: string) {
  const time = Date.parse(birthdate);
  if (Number.isNaN(time) || time > Date.now()) throw refuseField(context, 'birthdate', BAD_DATE);
  return new Date(time).toISOString().slice(0, 10);
}

export const account: Resolvers = {
  Query: {
    viewer: (_, __, context) => customerRecord(context),
    viewerEcommerce: (_, __, context) => ecommerceRecord(context),
  },
  Mutation: {
    // Returns an empty object merely to give the nested `CustomerOps` resolvers a parent to run
    // on.
    CustomerOps: () => ({}),
    addDeviceToken: (_, { input }: { input: DeviceInput }) => ({ success: Boolean(input.firebaseId && input.token) }),
  },
  CustomerOps: {
    create: (_, { input }: { input: CreateCustomerInput }, context) => register(context, input),
    update: (_, { input }: { input: UpdateCustomerInput }, context) => {
      const customer = signedIn(context);
      // A missing or empty date leaves the stored one alone.
      if (input.birthdate) customer.birthdate = readBirthdate(context, input.birthdate);
      return payload(context);
    },
    // An unknown e-mail and a wrong password get the same message, so the answer doesn't tell
    // which of them failed.
    login: async (_, { input }: { input: LoginInput }, context) => {
      const customer = await findByPassword(context.world.accounts, input.email, input.password);
      if (!customer) throw refuse(context.say(WRONG_PASSWORD));
      return signIn(context, customer);
    },
    loginExternal: (_, { input }: { input: ExternalLoginInput }, context) => loginExternal(context, input),
    resetPassword: (_, { input }: { input: ResetPasswordInput }, context) => sendReset(context, input.email),
    setNewPassword: (_, { password, token }: { password: string; token: string }, context) =>
      setNewPassword(context, password, token),
    // Besides the account, its tokens and its lists go too. The context is cleared at the end, so
    // that the rest of this request is treated as a guest's.
    delete: (_, __, context) => {
      const customer = signedIn(context);
      revokeTokens(context.world.accounts, customer);
      context.world.accounts.customers.delete(customer.id);
      context.world.lists = context.world.lists.filter(({ customerId }) => customerId !== customer.id);
      context.customer = null;
      setToken(context, null);
      return true;
    },

    createAddress: (_, { input }: { input: AddressInput }, context) => {
      signedIn(context);
      // The new id stands after the spread, so it wins over any id among the fields read. If
      // `readAddress` throws, nothing is added.
      addressesOf(context).push({ ...readAddress(context, input), id: context.world.nextId() });
      return payload(context);
    },
    updateAddress: (_, { addressId, input }: { addressId: string; input: AddressInput }, context) => {
      signedIn(context);
      const addresses = addressesOf(context);
      const index = addresses.findIndex(({ id }) => id === addressId);
      if (index < 0) throw refuse(context.say(NO_ADDRESS));
      // Replaces the address at its old position and under its old id, so references to that id
      // still hold.
      addresses[index] = { ...readAddress(context, input), id: addressId };
      return payload(context);
    },
    removeAddress: (_, { addressId }: { addressId: string }, context) => {
      signedIn(context);
      const addresses = addressesOf(context);
      const index = addresses.findIndex(({ id }) => id === addressId);
      // An id that isn't there is no error, unlike in `updateAddress`: the address is gone either
      // way, and a repeated request gets the normal answer.
      if (index >= 0) addresses.splice(index, 1);
      return payload(context);
    },

    updateSizes: (_, { sizes }: { sizes: SizeInput[] }, context) => {
      // Replaces the whole list, so sizes left out of the request are dropped. Only the three
      // named fields are copied from the input.
      signedIn(context).sizes = sizes.map(({ name, type, value }) => ({ name, type, value }));
      return payload(context);
    },
    updateBrands: (_, { ids }: { ids: string[] }, context) => {
      // Drops repeats, keeping the first of each, and then ids that no brand has. With `a` and `b`
      // known, `a, b, a, x` becomes `a, b`.
      signedIn(context).brands = [...new Set(ids)].filter(findBrand);
      return payload(context);
    },
    followBrand: (_, { id }: { id: string }, context) => {
      const customer = signedIn(context);
      // Following an unknown brand, or one followed already, changes nothing and still gets the
      // normal answer.
      if (findBrand(id) && !customer.brands.includes(id)) customer.brands = [...customer.brands, id];
      return payload(context);
    },
    unfollowBrand: (_, { id }: { id: string }, context) => {
      const customer = signedIn(context);
      customer.brands = customer.brands.filter((brand) => brand !== id);
      return payload(context);
    },
  },
};
