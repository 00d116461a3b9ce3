import type { MakePaymentInput, RaffleFilter, RaffleRegistrationInput } from 'core-api';

import { sumIn } from '../cart/totals';
import type { Context } from '../context';
import { CARD_CLIENT_KEY, CARD_METHODS, CHALLENGE, judgeCard } from '../data/cards';
import { consentsFor } from '../data/consents';
import { releases as allReleases, findRelease, releaseCountries, releaseSizes } from '../data/releases';
import { text } from '../data/text';
import { refuse } from '../errors';
import { createCheck } from '../forms/address';
import { checkRegistration, releaseForm } from '../forms/release';
import { countryName } from '../records/country';
import { money } from '../records/money';
import { releaseRecord, releaseStatus } from '../records/release';
import type { Resolvers } from './index';

const CLOSED = text(
  'The registration is closed',
  'Registrace je uzavřená',
  'Die Anmeldung ist geschlossen',
  'Registrácia je uzavretá',
);
const NO_SIZE = text('Choose a size', 'Vyberte velikost', 'Wähle eine Größe', 'Vyberte veľkosť');
const TWICE = text(
  'This e-mail is already registered for the release',
  'Tento e-mail už je v losování',
  'Diese E-Mail nimmt schon an der Verlosung teil',
  'Tento e-mail už je v žrebovaní',
);
const AGREE = text(
  'Please agree to the rules',
  'Odsouhlaste prosím pravidla',
  'Bitte stimme den Regeln zu',
  'Odsúhlaste prosím pravidlá',
);
const HUMAN = text(
  'Please confirm that you are human',
  'Potvrďte prosím, že jste člověk',
  'Bitte bestätige, dass du ein Mensch bist',
  'Potvrďte prosím, že ste človek',
);
const BAD_CARD = text(
  'Check the card number',
  'Zkontrolujte číslo karty',
  'Prüfe die Kartennummer',
  'Skontrolujte číslo karty',
);
export const CARD_REFUSED = text(
  'Your bank has refused the card',
  'Banka kartu odmítla',
  'Deine Bank hat die Karte abgelehnt',
  'Banka kartu odmietla',
);

const PAGE = 10;

const STATES: Record<`${RaffleFilter}`, (string | null)[]> = {
  CLOSED: ['CLOSED'],
  OPEN: ['OPEN'],
  OPEN_AND_COMING: ['OPEN', 'COMING'],
};

/** Somebody has finished a registration with this e-mail. One that was given up stands in nobody's way. */
const isTaken = (
  { world }: Context,
  { raffleId, email }: { raffleId: string; email: string },
  ownId: string | null | undefined,
) =>
  [...world.registrations].some(
    ([id, other]) =>
      id !== ownId &&
      other.isComplete &&
      other.raffleId === raffleId &&
      other.email.toLowerCase() === email.toLowerCase(),
  );

/** What both the check of the address and the registration itself look at. */
function judge(context: Context, input: RaffleRegistrationInput) {
  const release = findRelease(input.raffleId);
  if (!release || releaseStatus(context, release) !== 'OPEN') throw refuse(context.say(CLOSED));
  const check = createCheck(context);
  checkRegistration(context, check, input);
  const sizes = releaseSizes(release);
  if (sizes.length > 0 && !sizes.some(({ id }) => id === input.sizeId)) check.fail('sizeId', NO_SIZE);
  if (isTaken(context, input, input.registrationId)) check.fail('registration.participant', TWICE);
  return { release, check };
}

function save(context: Context, input: RaffleRegistrationInput) {
  const { release, check } = judge(context, input);
  const needed = consentsFor('RAFFLE_REGISTRATION', context.shop).flatMap(({ versionId }) => versionId ?? []);
  if (!needed.every((id) => input.grantedConsents?.includes(id))) check.fail('grantedConsents', AGREE);
  if (!input.verificationToken) check.fail('verificationToken', HUMAN);
  check.end();
  const { registrations, nextId } = context.world;
  const known = registrations.get(input.registrationId ?? '');
  const registrationId = (known && input.registrationId) || nextId();
  const isComplete = known?.isComplete ?? false;
  registrations.set(registrationId, { raffleId: release.id, email: input.email, isComplete });
  return {
    registrationId,
    // Also for what is free: the card tells that somebody takes part only once.
    paymentDetail: {
      clientKey: CARD_CLIENT_KEY,
      component: 'DROP_IN',
      environment: 'TEST',
      paymentMethods: CARD_METHODS,
    },
  };
}

function makePayment(context: Context, { data, registrationId }: MakePaymentInput) {
  const registration = context.world.registrations.get(registrationId);
  if (!registration) throw refuse(context.say(CLOSED));
  const answer = (payment: Record<string, unknown>) => ({ paymentData: JSON.stringify(payment) });
  const refuseField = (name: string, message: string) => refuse(message, undefined, [{ name, message }]);
  switch (judgeCard(data)) {
    case 'invalid':
      throw refuseField('paymentMethod.number', context.say(BAD_CARD));
    case 'refused':
      return answer({ resultCode: 'Refused' });
    case 'challenge':
      return answer({ resultCode: 'ChallengeShopper', action: CHALLENGE });
    default:
      if (isTaken(context, registration, registrationId))
        throw refuseField('registration.participant', context.say(TWICE));
      registration.isComplete = true;
      return answer({ resultCode: 'Authorised' });
  }
}

export const releases: Resolvers = {
  Query: { releases: () => ({}) },
  Mutation: { ReleasesRegistrationOps: () => ({}) },
  FormSchema: {
    raffleRegistration: (_, { countryIsoCode }: { countryIsoCode?: string | null }, context) =>
      releaseForm(context, countryIsoCode),
  },
  Releases: {
    listing: (_, { page, filter }: { page: number; filter?: `${RaffleFilter}` | null }, context) => ({
      raffles: allReleases
        .filter((release) => !filter || STATES[filter].includes(releaseStatus(context, release)))
        .slice(Math.max(0, page - 1) * PAGE, Math.max(1, page) * PAGE)
        .map((release) => releaseRecord(context, release)),
    }),
    raffle: (_, { id }: { id: string }, context) => {
      const release = findRelease(id);
      return release ? releaseRecord(context, release) : null;
    },
    countries: (_, __, context) =>
      releaseCountries.map(({ isoCode, carriers }) => ({
        isoCode,
        name: countryName(context.shop, isoCode),
        carriers: carriers.map(({ name, euros, currency, days }) => ({
          name,
          deliveryTime: days,
          price: currency ? { amount: euros, currency } : money(sumIn(context.shop, euros), context.shop),
        })),
      })),
    validate: (_, { input }: { input: RaffleRegistrationInput }, context) => {
      judge(context, input).check.end();
      return { success: true };
    },
  },
  ReleasesRegistrationOps: {
    save: (_, { input }: { input: RaffleRegistrationInput }, context) => save(context, input),
    makePayment: (_, { input }: { input: MakePaymentInput }, context) => makePayment(context, input),
  },
};
