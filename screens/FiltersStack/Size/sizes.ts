import type { ProductFilterCollectionDataFragment, ProductFilterCollectionItemDataFragment } from 'core-api';
import type { FilterValue } from 'core-stores';

/** "36-37" as 36, "42 2/3" as 42. What has no number comes last. */
export function parseValue(text: string) {
  const number = Number.parseFloat(text.includes('-') ? (text.split('-')[0] ?? '') : text);
  return Number.isNaN(number) ? Number.MAX_VALUE : number;
}

export interface SizeTab {
  key: string;
  title: string;
  sizes: FilterValue[];
}

type Item = ProductFilterCollectionItemDataFragment;

const readSize = ({ id }: Item): FilterValue[] =>
  id?.name && id.type && id.value ? [{ name: id.name, type: id.type, value: id.value }] : [];

/** One tab for each system of sizes, such as EU and US. */
export const createSizeTabs = (collections: ProductFilterCollectionDataFragment[]): SizeTab[] =>
  collections.flatMap(({ name, items }) => {
    const sizes = (items ?? []).flatMap(readSize);
    if (!name || sizes.length === 0) return [];
    return [{ key: name, title: name, sizes: sizes.sort((a, b) => parseValue(a.value) - parseValue(b.value)) }];
  });

export interface SizeCategory {
  sizeType: string;
  typeName: string;
}

/** The kinds of sizes, each once: shoes have several systems. */
export function createSizeCategories(collections: ProductFilterCollectionDataFragment[]): SizeCategory[] {
  const categories = new Map<string, SizeCategory>();
  for (const { type, typeName } of collections) {
    if (type && typeName && !categories.has(typeName)) categories.set(typeName, { sizeType: type, typeName });
  }
  return [...categories.values()];
}
