/** The first value under the key anywhere in the tree; children are searched from the last to the first. */
export function findValueByKey(tree: unknown, key: string): unknown {
  const stack = [tree];
  while (stack.length > 0) {
    const element = stack.pop();
    if (element === null || element === undefined) continue;
    const value = (element as Record<string, unknown>)[key];
    if (value !== undefined) return value;
    if (typeof element === 'object') stack.push(...Object.values(element));
  }
  return null;
}
