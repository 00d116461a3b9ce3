const kindOf = (value: unknown) => Object.prototype.toString.call(value);

/**
 * Whether a value is made like the example: of its kind, with its fields and entries. An example that says nothing allows
 * anything. A list is described by its first item, a pair by both of its parts.
 */
export function isLike(value: unknown, example: unknown): boolean {
  if (example === undefined || example === null) return true;
  if (kindOf(value) !== kindOf(example)) return false;
  if (example instanceof Map) return isLike([...(value as Map<unknown, unknown>)], [...example]);
  if (Array.isArray(example)) {
    const items = value as unknown[];
    if (example.length > 1) return example.every((part, index) => isLike(items[index], part));
    return items.every((item) => isLike(item, example[0]));
  }
  if (kindOf(example) !== kindOf({})) return true;
  const record = value as Record<string, unknown>;
  return Object.entries(example).every(([name, part]) => isLike(record[name], part));
}
