/*
 * Describes the products that show rare cases, together with the bundles and vouchers that they
 * need. An entry of `CASES` picks a product by line and colourway and names the fields that
 * differ; `cases` turns the entries into a list and leaves applying the changes to its user. The
 * voucher codes and their percentages also stand in `vouchers.ts`, so a change to one has to be
 * made in both places.
 */
import { manyReviews } from './reviews';
import { text } from './text';
import type { Bundle, Product, PublicVoucher } from './types';

/**
 * Without `more`, the voucher is open to everyone, on the website and in the app. `more` is spread
 * last, so what it holds wins over these defaults.
 */
const voucher = (code: string, percent: number, more: Partial<PublicVoucher> = {}): PublicVoucher => ({
  code,
  percent,
  loginRequired: false,
  mobileAppOnly: false,
  ...more,
});

/**
 * A bundle consists of words alone and has no field for the discount. Half the price is stated in
 * the texts of each language, which have to be reworded together if the offer changes.
 */
export const careBundle: Bundle = {
  id: 'care',
  shortName: text('With care kit', 'S péčí', 'Mit Pflege', 'So starostlivosťou'),
  longName: text(
    'Add a Rescue Kit for half the price',
    'Přidejte Rescue Kit za půlku',
    'Rescue Kit zum halben Preis dazu',
    'Pridajte Rescue Kit za polovicu',
  ),
  description: text(
    'Put these shoes and a Freshlace Rescue Kit into the basket: the kit costs half as much.',
    'Vložte do košíku tyto boty a Freshlace Rescue Kit: sada bude stát polovinu.',
    'Lege diese Schuhe und ein Freshlace Rescue Kit in den Warenkorb: Das Kit kostet die Hälfte.',
    'Vložte do košíka tieto topánky a Freshlace Rescue Kit: sada bude stáť polovicu.',
  ),
};

/**
 * Here too the terms exist only as text: three pairs, of which the cheapest is free.
 */
export const sockBundle: Bundle = {
  id: 'socks',
  shortName: text('Three for two', 'Tři za dva', 'Drei für zwei', 'Tri za dva'),
  longName: text(
    'Three pairs of socks for the price of two',
    'Tři páry ponožek za cenu dvou',
    'Drei Paar Socken zum Preis von zwei',
    'Tri páry ponožiek za cenu dvoch',
  ),
  description: text(
    'Choose any three pairs of Twoply socks. The cheapest pair is free.',
    'Vyberte si libovolné tři páry ponožek Twoply. Nejlevnější je zdarma.',
    'Wähle drei beliebige Paar Twoply-Socken. Das günstigste ist gratis.',
    'Vyberte si ľubovoľné tri páry ponožiek Twoply. Najlacnejší je zadarmo.',
  ),
};

/**
 * Holds just the fields that a case replaces. `stock` and `isDelayed` are not fields of a product:
 * they describe its variants and have to be carried over to those. A stock of [0, 0, 0, 6, 0]
 * leaves six pieces of the fourth variant and none of the others, while [9] gives nine to each.
 */
type Change = Partial<Product> & {
  /** Pieces online by variant, the first sizes first; every further variant has the last number. */
  stock?: number[];
  isDelayed?: boolean;
};

/** One product for each rare case that a screen has to show well; the rest of the catalogue is drawn by lot. */
const CASES = {
  plain: ['10101', 'Glacier', { salePercent: 0, voucher: null, stock: [12], bundles: [] }],
  soldOut: ['10101', 'Ink', { stock: [0] }],
  lastPieces: ['10101', 'Bone', { stock: [3, 1, 4, 2] }],
  oneSizeLeft: ['10102', 'Sage', { stock: [0, 0, 0, 6, 0] }],
  delayed: ['10102', 'Harbour', { stock: [9], isDelayed: true }],
  withoutVariants: ['10103', 'Hazel', { variants: [] }],
  withoutReviews: ['10103', 'Pine', { reviews: [] }],
  withManyReviews: ['10601', 'Carnival', { reviews: manyReviews('106013') }],
  withEndlessLink: ['10502', 'Domino', {}],
  withoutHierarchy: ['12402', 'Cobalt', { hierarchy: [], isVoucher: true }],
  withVideo: ['10203', 'Neon Reef', { hasVideo: true }],
  withVideoToo: ['11401', 'Terracotta', { hasVideo: true }],
  withEveryBanner: ['10601', 'Silver Lining', { bundles: [careBundle, sockBundle] }],
  withoutWomensCover: ['10601', 'Graphite', { hasCoverWoman: false }],
  customizable: ['11201', 'Cobalt', { isCustomizable: true, stock: [8] }],
  onSale: ['10201', 'Tangerine', { salePercent: 30, voucher: null }],
  lockedVoucher: ['10501', 'Butter', { salePercent: 0, voucher: voucher('MEMBERS15', 15, { loginRequired: true }) }],
  appVoucher: ['10801', 'Terracotta', { salePercent: 0, voucher: voucher('INAPP10', 10, { mobileAppOnly: true }) }],
  doubleDiscount: ['10801', 'Harbour', { salePercent: 20, voucher: voucher('EXTRA20', 20) }],
  mobileAppOnly: ['10203', 'Saffron', { isMobileAppOnly: true }],
} satisfies Record<string, [lineId: string, colourway: string, Change]>;

/**
 * `satisfies` checks the entries without widening their keys, so this is a union of the exact
 * names, and a misspelt case fails to compile.
 */
export type Case = keyof typeof CASES;

/**
 * `Object.entries` returns the names as plain strings, and each change has a shape of its own,
 * hence the two casts; `satisfies` has already checked the entries. No pair of line and colourway
 * occurs twice, so two cases don't compete for one product.
 */
export const cases = Object.entries(CASES).map(([name, [lineId, colourway, change]]) => ({
  name: name as Case,
  lineId,
  colourway,
  change: change as Change,
}));

/** The code that products outside the rare cases are advertised with. */
export const seasonVoucher = voucher('SEASON10', 10);
