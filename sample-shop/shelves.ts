import type { SizeKind } from 'core-api';

import { brands, findCategory, findProduct, products } from './data/catalogue';
import type { Category } from './data/categories';
import { type Outfit, outfits } from './data/outfits';
import type { House, Product } from './data/types';

export type Department = `${SizeKind}` | null | undefined;

/** A unisex product stands in both adults' departments. */
const isFor = (product: Product, department: Department) =>
  !department ||
  department === 'UNISEX' ||
  product.gender === department ||
  (product.gender === 'UNISEX' && department !== 'KIDS');

const shelves = new Map<string, Product[]>();

/** What a brand's shop sells to one department, the most popular first. */
export function productsFor(house: House, department?: Department): Product[] {
  const key = `${house}/${department || 'UNISEX'}`;
  let shelf = shelves.get(key);
  if (!shelf) {
    shelf = products
      .filter((product) => product.houses.includes(house) && isFor(product, department))
      .sort((one, other) => other.popularity - one.popularity);
    shelves.set(key, shelf);
  }
  return shelf;
}

/** One colour of each model, so that a short row shows different things. */
export function oneOfEachModel(list: Product[]) {
  const seen = new Set<string>();
  return list.filter(({ lineId }) => !seen.has(lineId) && seen.add(lineId));
}

/** The product's place in the department that holds everything, such as sneakers. */
export const shelfOf = ({ categoryIds }: Product) =>
  categoryIds.find((id) => findCategory(id)?.gender === 'UNISEX' && !isSection(id));

const isSection = (id: string) => id.endsWith('00');

export const productsOf = ({ pieces }: Outfit) => pieces.flatMap(({ productId }) => findProduct(productId) ?? []);

/** The outfits that can be put together from what a shop sells. */
export const outfitsFor = (house: House) =>
  outfits.filter((outfit) => productsOf(outfit).every(({ houses }) => houses.includes(house)));

/** The brands that a shop sells, in the alphabet's order. */
export const brandsFor = (house: House, department?: Department) => {
  const sold = new Set(productsFor(house, department).map(({ brandId }) => brandId));
  return brands.filter(({ id }) => sold.has(id)).sort((one, other) => one.name.localeCompare(other.name));
};

const DEPARTMENT_IDS = { MEN: '3000', WOMEN: '4000', KIDS: '5000', UNISEX: '6000' };

export const departmentOf = (department: Department): Category => {
  const category = findCategory(DEPARTMENT_IDS[department || 'UNISEX']);
  if (!category) throw new Error(`There is no department ${department}`);
  return category;
};
