/*
 * Describes the yearly occasions for presents and works out when each comes next. The entries hold
 * only a month and a day; the year is added by nextDateOf, which the sorting also relies on. Both
 * take the current time as a parameter, so a caller can ask about another day.
 */
import { type Text, text } from './text';

/** An occasion to give presents, with a gift guide of its own. */
export interface GiftEvent {
  /** Names the guide in links. */
  name: string;
  /**
   * Counted from 1, unlike the months of Date, hence the month - 1 below.
   */
  month: number;
  day: number;
  title: Text;
  description: Text;
  scene: string;
  background: string;
}

const events: GiftEvent[] = [
  {
    name: 'valentine',
    month: 2,
    day: 14,
    title: text(
      'For somebody you love',
      'Pro někoho, koho máte rádi',
      'Für deinen Lieblingsmenschen',
      'Pre niekoho, koho máte radi',
    ),
    description: text(
      'Presents that say more than roses, and last longer.',
      'Dárky, které řeknou víc než růže a déle vydrží.',
      'Geschenke, die mehr sagen als Rosen und länger halten.',
      'Darčeky, ktoré povedia viac ako ruže a dlhšie vydržia.',
    ),
    scene: 'gift-valentine',
    background: '#a83a4f',
  },
  {
    name: 'graduation',
    month: 6,
    day: 20,
    title: text(
      'First steps after school',
      'První kroky po škole',
      'Erste Schritte nach der Schule',
      'Prvé kroky po škole',
    ),
    description: text(
      'For everyone who starts something new this summer.',
      'Pro všechny, kdo letos v létě začínají něco nového.',
      'Für alle, die diesen Sommer etwas Neues beginnen.',
      'Pre všetkých, ktorí toto leto začínajú niečo nové.',
    ),
    scene: 'gift-graduation',
    background: '#1f5a55',
  },
  {
    name: 'christmas',
    month: 12,
    day: 24,
    title: text('Under the tree', 'Pod stromeček', 'Unterm Baum', 'Pod stromček'),
    description: text(
      'Chosen by people who hate returning presents.',
      'Vybrali lidé, kteří neradi vracejí dárky.',
      'Ausgesucht von Leuten, die ungern Geschenke umtauschen.',
      'Vybrali ľudia, ktorí neradi vracajú darčeky.',
    ),
    scene: 'gift-christmas',
    background: '#20483a',
  },
];

/** The next day, today included, that the event falls on. */
export function nextDateOf({ month, day }: GiftEvent, now = new Date()) {
  // Takes the local calendar day but places it at midnight UTC, like the event's date. The hour
  // therefore plays no part, and the event still counts as today on its own evening.
  const today = Date.UTC(now.getFullYear(), now.getMonth(), now.getDate());
  const thisYear = Date.UTC(now.getFullYear(), month - 1, day);
  // On 24 December 2025 Christmas gives that same day; on 25 December it gives 24 December 2026.
  // The result is midnight UTC, so read it with the UTC getters: west of Greenwich the local ones
  // show the day before.
  return new Date(thisYear >= today ? thisYear : Date.UTC(now.getFullYear() + 1, month - 1, day));
}

/**
 * Undefined for an unknown name.
 */
export const findGiftEvent = (name: string) => events.find((event) => event.name === name);

/** The soonest first. */
export const giftEventsFrom = (now = new Date()) =>
  [...events].sort((one, other) => nextDateOf(one, now).getTime() - nextDateOf(other, now).getTime());
