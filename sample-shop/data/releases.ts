import { products } from './catalogue';
import { randomFrom } from './random';
import { sizesFor } from './sizes';
import type { Product } from './types';

export interface Release {
  id: string;
  /** The shoe that it is drawn and measured by. */
  product: Product;
  pairs: number;
  /** Null: the price is still a secret. */
  euros: number | null;
  /** Days from the shop's start. */
  opensIn: number;
  closesIn: number | null;
  /** Goes on saying so whatever the dates say; null says nothing at all. */
  status?: 'OPEN' | null;
  pictures: number;
  hasLargePicturesOnly?: boolean;
  sizes: 'all' | 'someWithoutCm' | 'none';
  isHeadliner: boolean;
  /** Announced with a name and little else. */
  isBare?: boolean;
}

type Change = Partial<Omit<Release, 'id' | 'product'>>;

const MINUTES = 1 / (24 * 60);

/** The first page shows every rare case; the other releases are drawn by lot. */
const CASES: Change[] = [
  { isHeadliner: true, pictures: 8 },
  { closesIn: 1 * MINUTES, pictures: 4 },
  { closesIn: null, pictures: 3 },
  { opensIn: 2, closesIn: 5, pictures: 2 },
  { closesIn: -0.5, status: 'OPEN', pictures: 1 },
  { euros: 0, pictures: 11, sizes: 'someWithoutCm' },
  { euros: null, opensIn: 9, closesIn: null, pictures: 0, isBare: true },
  { hasLargePicturesOnly: true, pictures: 3 },
  { status: null, pictures: 2 },
  { sizes: 'none', pictures: 4 },
  { opensIn: -20, closesIn: -12 },
];

const COUNT = 26;

const shoes = products.filter(
  ({ kind, gender }) => gender === 'UNISEX' && ['low', 'high', 'chunky', 'runner', 'skate'].includes(kind),
);

/** In the order of the listing. */
export const releases: Release[] = Array.from({ length: COUNT }, (_, index) => {
  const id = String(9001 + index);
  const random = randomFrom(`release ${id}`);
  const product = shoes[(index * 5) % shoes.length];
  if (!product) throw new Error('There are no shoes to release');
  const isOver = index > CASES.length;
  return {
    id,
    product,
    pairs: random.between(4, 40) * 10,
    euros: product.euros + random.between(2, 9) * 10,
    opensIn: isOver ? -30 - index * 6 : -1 - index * 0.3,
    closesIn: isOver ? -25 - index * 6 : 2 + index * 0.7,
    pictures: random.between(3, 6),
    sizes: 'all',
    isHeadliner: false,
    ...CASES[index],
  };
});

export const findRelease = (id: string) => releases.find((release) => release.id === id);

export interface ReleaseSize {
  id: string;
  eur: string;
  uk: string;
  us: string;
  cm: string | null;
}

export function releaseSizes({ product, sizes }: Release): ReleaseSize[] {
  if (sizes === 'none') return [];
  return sizesFor('footwear', product.gender).map(({ id, sizes: values }, index) => {
    const [eur = '', uk = '', us = '', cm = ''] = values.map(({ value }) => value);
    return { id, eur, uk, us, cm: sizes === 'someWithoutCm' && index % 3 === 0 ? null : cm };
  });
}

interface ReleaseCountry {
  isoCode: string;
  carriers: { name: string; euros: number; currency?: string; days: string }[];
}

const courier = { name: 'DPD', euros: 7, days: '2–3' };

/** Where releases are shipped to. The form offers Switzerland too, which is missing here. */
export const releaseCountries: ReleaseCountry[] = [
  { isoCode: 'CZ', carriers: [courier, { name: 'GLS', euros: 4, days: '3–4' }] },
  { isoCode: 'SK', carriers: [courier] },
  { isoCode: 'DE', carriers: [courier] },
  { isoCode: 'AT', carriers: [courier] },
  { isoCode: 'PL', carriers: [courier] },
  { isoCode: 'RO', carriers: [courier] },
  { isoCode: 'IE', carriers: [courier] },
  { isoCode: 'GB', carriers: [{ ...courier, currency: 'GBP' }] },
  { isoCode: 'US', carriers: [{ ...courier, euros: 19, currency: 'USD' }] },
  { isoCode: 'GR', carriers: [] },
  { isoCode: 'LU', carriers: [courier] },
];
