export const isNonNullable = <T>(value: T): value is NonNullable<T> => value !== null && value !== undefined;

export const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
