export const isNonNullable = <T>(value: T): value is NonNullable<T> => value !== null && value !== undefined;

export const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const isString = (value: unknown): value is string => typeof value === 'string';

export const isValueNumber = (value: unknown): value is number => typeof value === 'number' && Number.isFinite(value);

type WithoutNulls<T> = { [K in keyof T]?: NonNullable<T[K]> };

/** The record without the fields that are not set, which a server would take for "delete this". */
export const removeNullValues = <T extends object>(record: T) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => isNonNullable(value))) as WithoutNulls<T>;
