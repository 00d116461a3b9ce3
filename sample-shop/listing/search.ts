import { findCategory } from '../data/catalogue';
import { colours } from '../data/colours';
import { LANGUAGES, type Text } from '../data/text';
import type { House, Product } from '../data/types';
import type { Target } from '../links';
import { productsFor } from '../shelves';

/** "Černé tenisky" is found by "cerne tenisky" too. */
export const fold = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .replaceAll('ß', 'ss')
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim();

const everyLanguage = (text: Text) => LANGUAGES.map((language) => text[language]).join(' ');

interface Entry {
  product: Product;
  name: string;
  words: string;
}

const indexes = new Map<House, Entry[]>();

function indexOf(house: House) {
  let index = indexes.get(house);
  if (!index) {
    index = productsFor(house).map((product) => {
      const name = ` ${fold(product.fullName)}`;
      const categories = product.hierarchy.flatMap((id) => findCategory(id)?.name ?? []);
      const about = [colours[product.colourway.colour], ...categories].map(everyLanguage).join(' ');
      return { product, name, words: `${name} ${fold(about)} ${product.sku.toLowerCase()} ${product.id}` };
    });
    indexes.set(house, index);
  }
  return index;
}

const startsWords = (text: string, words: string[]) => words.every((word) => text.includes(` ${word}`));

/** Czech and Slovak bend the ends of words: who asks for "černé boty" means what is filed under "černá". */
const stem = (word: string) => (word.length > 4 ? word.slice(0, -1) : word);

/** Whether each word of the query begins a word of the text. */
export const matches = (text: string, query: string) => {
  const words = fold(query).split(' ').filter(Boolean);
  return words.length > 0 && startsWords(` ${fold(text)}`, words);
};

/** Products that hold all words of the query, those first that hold them in their name. */
export function searchProducts(house: House, query: string): Product[] {
  const words = fold(query).split(' ').filter(Boolean);
  if (words.length === 0) return [];
  const stems = words.map(stem);
  const found = indexOf(house).filter((entry) => startsWords(entry.words, stems));
  const [named, others] = [true, false].map((isNamed) =>
    found.filter(({ name }) => startsWords(name, words) === isNamed),
  );
  return [...(named ?? []), ...(others ?? [])].map(({ product }) => product);
}

const REDIRECTS: [queries: string[], target: Target][] = [
  [
    ['white sneakers', 'bile tenisky', 'weisse sneaker', 'biele tenisky'],
    { to: 'category', id: '6101', filters: [{ name: 'color', values: ['white'] }] },
  ],
  [
    ['sale', 'vyprodej', 'slevy', 'vypredaj', 'zlavy', 'rabatt'],
    { to: 'category', id: '6900', filters: [{ name: 'features', values: ['stock'] }], order: 'sale-desc' },
  ],
  [
    ['halvrik sale', 'halvrik vyprodej', 'halvrik vypredaj'],
    { to: 'brand', id: '101', filters: [{ name: 'features', values: ['sale'] }], order: 'sale-desc' },
  ],
  [['returns', 'return', 'vraceni', 'vratenie', 'ruckgabe'], { to: 'page', path: 'returns' }],
  [['releases', 'raffle'], { to: 'releases' }],
];

/** Where the shop leads instead of searching: what shoppers mean by some words is no list of names. */
export function redirectFor(query: string) {
  const folded = fold(query);
  return REDIRECTS.find(([queries]) => queries.includes(folded))?.[1];
}

/** The ids that most products have, in falling order. */
export function mostCommon(products: Product[], idOf: (product: Product) => string | undefined, most: number) {
  const counts = new Map<string, number>();
  for (const product of products) {
    const id = idOf(product);
    if (id) counts.set(id, (counts.get(id) ?? 0) + 1);
  }
  return [...counts]
    .sort(([, one], [, other]) => other - one)
    .slice(0, most)
    .map(([id]) => id);
}
