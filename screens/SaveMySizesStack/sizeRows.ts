/*
 * Turns the size catalogue into what the editor shows: rows of kinds with counts, and the sizes of
 * one kind grouped by system. Incomplete entries are dropped on the way, so the screens needn't
 * check for missing titles or names. An empty result is their sign to show an empty listing.
 */
import type { ProductSizeTypeDataFragment } from 'core-api';
import type { SavedSize } from 'core-stores';
import { isString } from 'core-utils';

export type SizeCategoryRow =
  { type: 'title' | 'others' } | { type: 'category'; id: string; title: string; count: number };

type Category = ProductSizeTypeDataFragment & { id: string; title: string };

const isCategory = (category: ProductSizeTypeDataFragment): category is Category =>
  isString(category?.id) && isString(category.title);

/** The kinds of sizes of which the customer has saved any come first. */
export function createSizeRows(
  catalogue: ProductSizeTypeDataFragment[],
  saved: Iterable<SavedSize>,
  chosen: Iterable<SavedSize>,
): SizeCategoryRow[] {
  const savedTypes = new Set([...saved].map(({ type }) => type));
  // Copied into an array, as an iterator would be used up after the first kind had been counted.
  const counted = [...chosen];
  const rows = catalogue.filter(isCategory).map(({ id, title }) => ({
    type: 'category' as const,
    id,
    title,
    count: counted.filter(({ type }) => type === id).length,
  }));
  if (rows.length === 0) return [];
  const own = rows.filter(({ id }) => savedTypes.has(id));
  // Without kinds of the customer's own, a second title would have nothing to set apart.
  if (own.length === 0) return [{ type: 'title' }, ...rows];
  return [{ type: 'title' }, ...own, { type: 'others' }, ...rows.filter(({ id }) => !savedTypes.has(id))];
}

interface SizeGroup {
  name: string;
  sizes: SavedSize[];
}

/** The sizes of one kind, by their system. */
export const createSizeGroups = (catalogue: ProductSizeTypeDataFragment[], type?: string): SizeGroup[] =>
  (catalogue.find(({ id }) => id === type)?.groups ?? []).flatMap((group) => {
    const name = group?.name;
    // The empty name never gets out: a group without a name is dropped below.
    const sizes = (group?.values ?? [])
      .filter(isString)
      .map((value) => ({ name: name ?? '', type: type ?? '', value }));
    return name && sizes.length > 0 ? [{ name, sizes }] : [];
  });
