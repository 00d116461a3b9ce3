/*
 * Checks the generated catalogue as a whole: prices in every shop, ids that are unique and point
 * at something, complete sizes, and enough products in the linked departments. The data is built
 * once when the modules load and the tests only read it, so they don't depend on each other's
 * order.
 */
import { brands, categories, findCategory, products, samples } from './catalogue';
import { outfits } from './outfits';
import { priceIn } from './prices';
import { shops } from './shops';
import { SYSTEMS } from './sizes';

const isUnique = (ids: string[]) => new Set(ids).size === ids.length;

test('every product can be listed, priced and ordered in every country shop', () => {
  expect(products.length).toBeGreaterThanOrEqual(320);
  for (const shop of shops)
    for (const product of products) {
      const { price, retailPrice, salePercent, discountWithoutTax, voucherPrice } = priceIn(shop, product);
      expect(price).toBeGreaterThan(0);
      if (salePercent > 0) expect(price).toBeLessThan(retailPrice);
      else expect([price, discountWithoutTax]).toEqual([retailPrice, 0]);
      // Strictly below, so a voucher whose discount rounds away to nothing fails here.
      if (voucherPrice !== null) expect(voucherPrice).toBeLessThan(price);
    }
});

test('ids are unique and lead to records that exist', () => {
  const ids = new Set(products.map(({ id }) => id));
  expect(isUnique(products.map(({ id }) => id))).toBe(true);
  expect(isUnique(products.flatMap(({ variants }) => variants.map(({ id }) => id)))).toBe(true);
  expect(isUnique(categories.map(({ id }) => id))).toBe(true);
  expect(isUnique(outfits.map(({ id }) => id))).toBe(true);
  // A null link is replaced by the first other colour, which is undefined for a product with a
  // single colour. The filter below drops undefined, while an unknown id stays and fails the
  // comparison.
  const linked = products.flatMap(({ colourIds, linkedProductId }) => [...colourIds, linkedProductId ?? colourIds[0]]);
  const worn = outfits.flatMap(({ pieces }) => pieces.map(({ productId }) => productId));
  expect([...linked, ...worn, ...Object.values(samples)].filter((id) => id !== undefined && !ids.has(id))).toEqual([]);
  for (const { brandId, categoryIds, hierarchy } of products) {
    expect(brands.some(({ id }) => id === brandId)).toBe(true);
    expect([...categoryIds, ...hierarchy].filter((id) => !findCategory(id))).toEqual([]);
    expect(isUnique(categoryIds)).toBe(true);
  }
});

test('variants carry their size in every system of their size type', () => {
  for (const { sizeType, variants } of products)
    for (const { sizes } of variants) {
      // The order of the systems counts too, as toEqual compares arrays position by position.
      expect(sizes.map(({ name }) => name)).toEqual(SYSTEMS[sizeType]);
      expect(sizes.every(({ value }) => value !== '')).toBe(true);
    }
});

test('the departments that the home page links to hold products', () => {
  // These are the ids in NEW_ARRIVALS, so moving NEW_SINCE or the release dates can leave them too
  // empty.
  for (const id of ['2128', '2563', '1551'])
    expect(products.filter(({ categoryIds }) => categoryIds.includes(id)).length).toBeGreaterThan(5);
});
