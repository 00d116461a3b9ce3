import type { CustomerDataFragment } from 'core-api';
import { createSaveMyBrandKey, createSaveMySizeKey, type SavedBrand, type SavedSize } from 'core-stores';
import { isString } from 'core-utils';

const isSavedSize = (size: object | null): size is SavedSize =>
  size !== null && ['name', 'type', 'value'].every((field) => isString((size as Record<string, unknown>)[field]));

/** The customer's saved sizes, as their editor keeps them. */
export const createSavedSizes = (sizes: CustomerDataFragment['sizes']) =>
  new Map((sizes ?? []).filter(isSavedSize).map((size) => [createSaveMySizeKey(size), size]));

/** The same for brands. The customer's record holds their ids alone, so they are named by their place. */
export function createSavedBrands(ids: CustomerDataFragment['brands']) {
  const brands = (ids ?? []).filter(Boolean).map((id, place): SavedBrand => ({ id, name: String(place) }));
  return new Map(brands.map((brand) => [createSaveMyBrandKey(brand), brand]));
}
