/*
 * Makes up product reviews from a fixed set of texts, names and dates. The caller hands in the
 * random numbers, so the same seed gives the same reviews. A variant for a product with many
 * reviews seeds its own numbers and then reshapes the two newest.
 */
import { type Random, randomFrom } from './random';
import { LANGUAGES, type Text, text } from './text';
import type { Review } from './types';

/**
 * The stars are tied to the words, so that praise never comes with two stars. The length of 11
 * matters too: `reviewsFor` walks through the list in steps of 3, and a length divisible by 3
 * would make it miss texts.
 */
const TEXTS: [rating: number, Text][] = [
  [
    5,
    text(
      'Fits exactly, and looks better than in the pictures.',
      'Sedí přesně a vypadá líp než na fotkách.',
      'Passt genau und sieht besser aus als auf den Bildern.',
      'Sedí presne a vyzerá lepšie ako na fotkách.',
    ),
  ],
  [
    5,
    text(
      'My third pair. That says it all.',
      'Můj třetí kus. To mluví za vše.',
      'Mein drittes Stück. Das sagt alles.',
      'Môj tretí kus. To hovorí za všetko.',
    ),
  ],
  [
    5,
    text(
      'Ordered on Monday, worn on Wednesday. Great quality.',
      'V pondělí objednáno, ve středu na sobě. Skvělá kvalita.',
      'Montag bestellt, Mittwoch getragen. Tolle Qualität.',
      'V pondelok objednané, v stredu na sebe. Skvelá kvalita.',
    ),
  ],
  [
    5,
    text(
      'People ask me where I got it. I tell them, reluctantly.',
      'Lidé se ptají, kde jsem to vzal. Nerad jim to říkám.',
      'Leute fragen, woher ich das habe. Ich verrate es ungern.',
      'Ľudia sa pýtajú, kde som to vzal. Nerád im to hovorím.',
    ),
  ],
  [
    4,
    text(
      'Lovely colour. Runs half a size large.',
      'Krásná barva. Vychází o půl čísla větší.',
      'Schöne Farbe. Fällt eine halbe Nummer größer aus.',
      'Krásna farba. Vychádza o pol čísla väčšie.',
    ),
  ],
  [
    4,
    text(
      'Very comfortable after two days of breaking in.',
      'Po dvou dnech rozchození moc pohodlné.',
      'Nach zwei Tagen Einlaufen sehr bequem.',
      'Po dvoch dňoch rozchodenia veľmi pohodlné.',
    ),
  ],
  [
    4,
    text(
      'Good for the price, though the parcel took a day longer.',
      'Za tu cenu dobré, jen balík šel o den déle.',
      'Gut für den Preis, nur kam das Paket einen Tag später.',
      'Za tú cenu dobré, len balík šiel o deň dlhšie.',
    ),
  ],
  [
    4,
    text(
      'Survived the washing machine and a puppy.',
      'Přežilo to pračku i štěně.',
      'Hat die Waschmaschine und einen Welpen überlebt.',
      'Prežilo to práčku aj šteniatko.',
    ),
  ],
  [
    3,
    text(
      'Fine, but the colour is a bit darker than I expected.',
      'V pořádku, ale barva je o něco tmavší, než jsem čekala.',
      'In Ordnung, aber die Farbe ist etwas dunkler als erwartet.',
      'V poriadku, ale farba je o niečo tmavšia, než som čakala.',
    ),
  ],
  [
    3,
    text(
      'Nice look, narrow fit. I exchanged it for a size up.',
      'Hezký vzhled, úzký střih. Vyměnila jsem za větší.',
      'Schöner Look, schmal geschnitten. Eine Größe höher getauscht.',
      'Pekný vzhľad, úzky strih. Vymenila som za väčšie.',
    ),
  ],
  [
    2,
    text(
      'A seam came loose after a month. The shop sent a new one at once.',
      'Po měsíci povolil šev. Obchod hned poslal nový kus.',
      'Nach einem Monat ging eine Naht auf. Der Shop schickte sofort Ersatz.',
      'Po mesiaci povolil šev. Obchod hneď poslal nový kus.',
    ),
  ],
];

/**
 * `as const` keeps this a tuple with a first entry, which the type of `pick` asks for.
 */
const NAMES = [
  'Klára',
  'Tomáš',
  'Jonas',
  'Mia',
  'Zuzana',
  'Oliver',
  'Lena',
  'Matěj',
  'Grace',
  'Adam',
  'Ivana',
  'Felix',
  'Nela',
  'Harry',
] as const;

/**
 * Counts whole days in UTC from a fixed start, so the result depends neither on today nor on the
 * time zone. A draw of 0 gives the start itself and 340 a day in December of the same year. Year,
 * month and day in this order also sort correctly as text.
 */
const day = (random: Random) =>
  new Date(Date.UTC(2026, 0, 5) + random.between(0, 340) * 86_400_000).toISOString().slice(0, 10);

/** Newest first. Some shoppers only leave stars. */
export function reviewsFor(
  productId: string,
  random: Random,
  count = random.chance(0.25) ? 0 : random.between(1, 9),
): Review[] {
  // Without a given `count`, its default has already drawn from `random` before this line; with
  // one, this is the first draw. The same seed therefore gives other reviews in the two cases.
  const first = random.between(0, TEXTS.length - 1);
  return Array.from({ length: count }, (_, index): Review => {
    // With `first` at 9 the places are 9, 1, 4 and 7, so 3, 5, 4 and 4 stars. No text comes twice
    // within 11 reviews, and the default count stops at 9. The fallback only satisfies the type.
    const [rating, words] = TEXTS[(first + index * 3) % TEXTS.length] ?? [5, null];
    // The ids are numbered before the sort, so '-r1' needn't be the newest. A review that loses
    // its words keeps the rating that belonged to them.
    return {
      id: `${productId}-r${index + 1}`,
      name: random.pick(NAMES),
      date: day(random),
      rating,
      language: random.pick(LANGUAGES),
      text: random.chance(0.12) ? null : words,
    };
  }).sort((one, other) => other.date.localeCompare(one.date));
}

/** Three pages. Somebody wrote two reviews on the same day, and both gave as many stars. */
export function manyReviews(productId: string): Review[] {
  // The list is already sorted, so these are the two newest.
  const [first, second, ...others] = reviewsFor(productId, randomFrom(`${productId} reviews`), 25);
  if (!first || !second) return others;
  const { name, date, rating } = first;
  // The second keeps its own id, language and words, so the two can still be told apart. Its date
  // only moves up to that of the first, which leaves the order newest first.
  return [first, { ...second, name, date, rating }, ...others];
}
