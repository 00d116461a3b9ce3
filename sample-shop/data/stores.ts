/*
 * Builds the store of a country shop for either house. `storeOf` finds the town by the shop's code
 * and adds opening hours, whose weekday names `daysIn` supplies in the shop's language. Both
 * houses get the same address and hours in a country and differ only in the store's name. The
 * weekday names are kept in `weeks` while the process runs, and shops with the same language share
 * them.
 */
import type { CoordinatesDataFragment, OpeningHourDataFragment, StoreDataFragment } from 'core-api';

import { DAY } from '../time';
import type { CountryShop } from './shops';
import type { House } from './types';

interface Town {
  city: string;
  lat: number;
  lon: number;
  street: string;
  /**
   * A string, because postcodes may have leading zeros, spaces or letters, as in '00186' and 'D02
   * E0X3'.
   */
  zip: string;
}

/** Each country shop has one store, in the middle of its capital. */
const TOWNS: Record<string, Town> = {
  at: { city: 'Wien', lat: 48.2079, lon: 16.3872, street: 'Mariahilfer Straße 14', zip: '1060' },
  'be-fr': { city: 'Bruxelles', lat: 50.8508, lon: 4.3654, street: 'Rue Neuve 31', zip: '1000' },
  'be-nl': { city: 'Brussel', lat: 50.8508, lon: 4.3654, street: 'Nieuwstraat 31', zip: '1000' },
  bg: { city: 'София', lat: 42.6978, lon: 23.3221, street: 'бул. Витоша 22', zip: '1000' },
  cs: { city: 'Praha', lat: 50.0924, lon: 14.4521, street: 'Sokolovská 18', zip: '186 00' },
  de: { city: 'Berlin', lat: 52.5199, lon: 13.4103, street: 'Rosenthaler Straße 40', zip: '10178' },
  el: { city: 'Αθήνα', lat: 37.9858, lon: 23.7266, street: 'Ερμού 51', zip: '105 63' },
  en: { city: 'Dublin', lat: 53.3498, lon: -6.2603, street: 'Drury Street 9', zip: 'D02 E0X3' },
  'en-uk': { city: 'London', lat: 51.5088, lon: -0.1112, street: 'Neal Street 26', zip: 'WC2H 9QH' },
  'en-us': { city: 'Washington', lat: 38.9102, lon: -77.0362, street: 'M Street NW 3110', zip: '20007' },
  es: { city: 'Madrid', lat: 40.4172, lon: -3.7032, street: 'Calle Fuencarral 44', zip: '28004' },
  fr: { city: 'Paris', lat: 48.8563, lon: 2.3593, street: 'Rue du Temple 60', zip: '75003' },
  hr: { city: 'Zagreb', lat: 45.8405, lon: 15.9881, street: 'Ilica 25', zip: '10000' },
  hu: { city: 'Budapest', lat: 47.4962, lon: 19.0424, street: 'Király utca 12', zip: '1061' },
  it: { city: 'Roma', lat: 41.9002, lon: 12.4987, street: 'Via del Corso 118', zip: '00186' },
  nl: { city: 'Amsterdam', lat: 52.3692, lon: 4.9094, street: 'Haarlemmerstraat 73', zip: '1013 EL' },
  pl: { city: 'Warszawa', lat: 52.2332, lon: 21.0158, street: 'ul. Chmielna 20', zip: '00-020' },
  ro: { city: 'București', lat: 44.4257, lon: 26.1025, street: 'Calea Victoriei 83', zip: '010065' },
  sk: { city: 'Bratislava', lat: 48.1498, lon: 17.1097, street: 'Obchodná 33', zip: '811 06' },
  sl: { city: 'Ljubljana', lat: 46.0577, lon: 14.509, street: 'Trubarjeva cesta 17', zip: '1000' },
};

/**
 * `TOWNS` has plain strings as keys, so the compiler doesn't notice a country shop without a town.
 * The error names the shop's code at the first use, before an undefined town can get into an
 * address.
 */
export function townOf({ code }: CountryShop): Town {
  const town = TOWNS[code];
  if (!town) throw new Error(`The country shop ${code} has no store`);
  return town;
}

/**
 * Noon on a Monday in UTC; months count from 0. Any other Monday would do, since only the weekday
 * is read from it.
 */
const MONDAY = Date.UTC(2026, 0, 5, 12);

/**
 * Language code to its seven weekday names, filled on first use. The stored array itself is handed
 * out, so it must not be changed by those who read it.
 */
const weeks = new Map<string, string[]>();

/** From Monday to Sunday. Looking names up takes its time, and a map of pickup points needs them often. */
function daysIn(language: string) {
  let days = weeks.get(language);
  if (!days) {
    // The formatter uses UTC just as `MONDAY` does, so the server's own time zone can't move the
    // list to start on another day.
    const weekday = new Intl.DateTimeFormat(language, { weekday: 'long', timeZone: 'UTC' });
    days = Array.from({ length: 7 }, (_, index) => weekday.format(MONDAY + index * DAY));
    weeks.set(language, days);
  }
  return days;
}

/**
 * The list starts on Monday, so index 5 is Saturday and index 6 is Sunday; the five days before
 * them share `week`. The hours are passed on as written, without being parsed.
 */
export const openingHours = ({ language }: CountryShop, week: string, saturday: string, sunday: string) =>
  daysIn(language).map(
    (day, index): OpeningHourDataFragment => ({ day, time: index === 6 ? sunday : index === 5 ? saturday : week }),
  );

/**
 * The record type makes the compiler ask for a name when a house is added.
 */
export const houseNames: Record<House, string> = { trovana: 'Trovana', lumisse: 'Lumisse' };

/**
 * The name joins house and city: the Czech shop and 'lumisse' give 'Lumisse Praha'. Fails for a
 * shop that `townOf` doesn't know.
 */
export function storeOf(shop: CountryShop, house: House): StoreDataFragment {
  const { city, lat, lon, street, zip } = townOf(shop);
  const coordinates: CoordinatesDataFragment = { lat, lon };
  return {
    map: null,
    address: { name: `${houseNames[house]} ${city}`, street, city, zip, coordinates },
    openingHours: openingHours(shop, '10:00 – 20:00', '10:00 – 18:00', '12:00 – 18:00'),
    closedHours: [],
  };
}
