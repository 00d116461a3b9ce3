import type { ProductFilterCollectionItemIdDataFragment } from 'core-api';
import { compositionKey, isString } from 'core-utils';

/** A value that the shop marks as chosen, with the key of its filter as its type. */
export interface ActiveFilterItem {
  type?: string | null;
  /** Sizes have one of three parts. The price has none. */
  id?: string | ProductFilterCollectionItemIdDataFragment | null;
  name?: string | null;
  typeName?: string | null;
}

export type ActiveFilterItems = readonly ActiveFilterItem[];

export function extractor({ type, id, name }: ActiveFilterItem, index: number) {
  // There is one price. Named by its place, it would go and come again as chips before it do.
  if (type === 'price') return type;
  if (isString(id)) return compositionKey(type, id);
  return id?.value ? compositionKey(type, id.type, id.name ?? name, id.value) : compositionKey(type, index);
}

const join = (...texts: (string | null | undefined)[]) => texts.join(' ');

/** "SHOES: EU 42", "CLOTHING: M", or the value's own name. */
export function mapFilterTitle({ id, name, typeName }: ActiveFilterItem) {
  if (!id || isString(id) || !isString(id.name) || !id.value) return name ?? '';
  const system = id.name.toUpperCase();
  if (!id.type) return join(system, id.value);
  if (!typeName) return join(id.type.toUpperCase(), id.value);
  const kind = `${typeName.toUpperCase()}:`;
  return id.type === 'footwear' ? join(kind, system, id.value) : join(kind, id.value);
}
