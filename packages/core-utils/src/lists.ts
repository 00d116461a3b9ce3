/** A list that is there and has entries. */
export const nonNullableArray = <T>(list: readonly T[] | null | undefined): list is readonly T[] =>
  Array.isArray(list) && list.length > 0;

export const deduplicateArrayString = <T extends string>(texts: readonly T[]) => [...new Set(texts)];

/** Keeps the first record of each id. */
export function deduplicateArrayOfObject<T extends { id?: unknown }>(records: readonly T[]) {
  const ids = new Set<unknown>();
  return records.filter(({ id }) => !ids.has(id) && ids.add(id));
}

/** Cuts the list into pieces of `size`; the last one may be shorter. */
export const splitArray = <T>(list: readonly T[], size: number) =>
  Array.from({ length: Math.ceil(list.length / size) }, (_, index) => list.slice(index * size, (index + 1) * size));

/**
 * The place in a list of `count` that begins again after its end. A looping carousel counts on there, and below 0 on the
 * other side.
 */
export function wrapPlace(place: number, count: number) {
  'worklet';
  return ((place % count) + count) % count;
}
