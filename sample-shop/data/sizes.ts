/*
 * Defines which sizes exist and which of them a product can have. `sizeTypeOf` derives the size
 * type from kind and gender, and `sizesFor` turns type and gender into sizes with ids.
 * `savableSizes` turns the same tables round, listing values by system instead of systems by size.
 * Rows and systems are joined by position alone, so both have to keep the same order.
 */
import { isFootwear, type Kind } from './kinds';
import { type Text, text } from './text';
import type { Gender } from './types';

/** Sizes that belong together: a customer saves them, and a listing filters by them, type by type. */
export const sizeTypes = {
  footwear: text('Shoes', 'Boty', 'Schuhe', 'Topánky'),
  apparel: text('Clothing', 'Oblečení', 'Kleidung', 'Oblečenie'),
  bottom: text('Trousers', 'Kalhoty', 'Hosen', 'Nohavice'),
  kids: text('Kids’ clothing', 'Dětské oblečení', 'Kinderkleidung', 'Detské oblečenie'),
  cap: text('Hats', 'Čepice', 'Mützen', 'Čiapky'),
  sock: text('Socks', 'Ponožky', 'Socken', 'Ponožky'),
  other: text('One size', 'Jedna velikost', 'Einheitsgröße', 'Jedna veľkosť'),
} satisfies Record<string, Text>;

export type SizeType = keyof typeof sizeTypes;

/** One size as each system of its type names it, in the order of `SYSTEMS`. */
type Row = readonly string[];

/**
 * A further system needs a further cell in each row of its type, because a missing cell becomes an
 * empty value. The first system matters most: its value goes into the size's id.
 */
export const SYSTEMS: Record<SizeType, readonly string[]> = {
  footwear: ['EU', 'UK', 'US', 'CM'],
  apparel: ['INT'],
  bottom: ['W'],
  kids: ['CM'],
  cap: ['INT'],
  sock: ['EU'],
  other: ['ONE'],
};

const KIDS_SHOES: Row[] = [
  ['28', '10K', '10.5C', '17'],
  ['29.5', '11K', '11.5C', '18'],
  ['31', '12K', '12.5C', '19'],
  ['32', '13K', '13.5C', '20'],
  ['33.5', '1.5', '2Y', '21'],
  ['35', '2.5', '3Y', '22'],
];

/**
 * Sorted from small to large, because `rowsFor` cuts this list by position. A row inserted near
 * the top moves the limits of both the women's and the men's range.
 */
const ADULT_SHOES: Row[] = [
  ['36', '3.5', '4', '22.5'],
  ['36.5', '4', '4.5', '23'],
  ['37.5', '4.5', '5', '23.5'],
  ['38', '5', '5.5', '24'],
  ['39', '5.5', '6', '24.5'],
  ['40', '6', '7', '25'],
  ['41', '7', '8', '26'],
  ['42', '7.5', '8.5', '26.5'],
  ['42.5', '8', '9', '27'],
  ['43', '8.5', '9.5', '27.5'],
  ['44', '9', '10', '28'],
  ['45', '10', '11', '29'],
  ['46', '11', '12', '30'],
  ['47.5', '12', '13', '31'],
];

/**
 * For types with one system: 'S/M L/XL' becomes [['S/M'], ['L/XL']]. A space separates values, so
 * no size name may contain one.
 */
const single = (values: string): Row[] => values.split(' ').map((value) => [value]);

/**
 * Footwear is left out because its rows depend on gender. The record type makes the compiler ask
 * for rows as soon as another size type is added.
 */
const SIZES: Record<Exclude<SizeType, 'footwear'>, Row[]> = {
  apparel: single('XS S M L XL XXL'),
  bottom: single('26 28 30 32 34 36 38'),
  kids: single('104 116 128 140 152 164'),
  cap: single('S/M L/XL'),
  sock: single('35-38 39-42 43-46'),
  other: [['OS']],
};

export const sizeTypeOf = (kind: Kind, gender: Gender): SizeType => {
  // Comes before gender is looked at, so children's shoes stay footwear and get their own rows in
  // `rowsFor`.
  if (isFootwear(kind)) return 'footwear';
  switch (kind) {
    case 'jeans':
    case 'cargo':
      return gender === 'KIDS' ? 'kids' : 'bottom';
    case 'cap':
    case 'bucket':
      return 'cap';
    case 'sock':
      return 'sock';
    case 'beanie':
    case 'backpack':
    case 'crossbody':
    case 'tote':
    case 'sunglasses':
    case 'watch':
    case 'wallet':
    case 'belt':
    case 'care':
    case 'giftcard':
      return 'other';
    // Kinds not named above count as clothing. A new accessory has to be named above, or it would
    // be offered in XS to XXL.
    default:
      return gender === 'KIDS' ? 'kids' : 'apparel';
  }
};

function rowsFor(type: SizeType, gender: Gender): Row[] {
  if (type !== 'footwear') return SIZES[type];
  switch (gender) {
    case 'KIDS':
      return KIDS_SHOES;
    case 'WOMEN':
      // The first eight rows end at EU 42 and the men's rows start at EU 40, so 40, 41 and 42 are
      // in both ranges and have the same ids there.
      return ADULT_SHOES.slice(0, 8);
    case 'MEN':
      return ADULT_SHOES.slice(5);
    default:
      // Unisex shoes come in the whole adult range, EU 36 to 47.5.
      return ADULT_SHOES;
  }
}

export interface Size {
  /**
   * Made of the type and the value in its first system, such as 'footwear-42.5' or 'cap-s-m' for
   * S/M. Changing that value changes the id, and sizes saved under the old one no longer match.
   */
  id: string;
  sizes: { name: string; value: string }[];
}

/** The sizes that a product of this type is made in, each in all systems of the type. */
export const sizesFor = (type: SizeType, gender: Gender): Size[] =>
  rowsFor(type, gender).map((row) => ({
    id: `${type}-${row[0]?.toLowerCase().replace('/', '-')}`,
    sizes: SYSTEMS[type].map((system, index) => ({ name: system, value: row[index] ?? '' })),
  }));

/** Every size that the shop knows, by type and system, for the sizes that customers save. */
export const savableSizes = (['footwear', 'apparel', 'bottom', 'kids', 'cap', 'sock'] as const).map((type) => ({
  id: type,
  title: sizeTypes[type],
  groups: SYSTEMS[type].map((system, index) => ({
    name: system,
    values: [...(type === 'footwear' ? [...KIDS_SHOES, ...ADULT_SHOES] : SIZES[type])].map((row) => row[index] ?? ''),
  })),
}));
