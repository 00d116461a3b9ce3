import { isNonNullable, isObject, isString } from './values';

/** Lets only values through that are complete enough to build on, and tells the compiler what is there. */
export type Guard<TComplete> = <T>(value: T) => value is T & TComplete;

/** What a guard has let through. */
export type Guarded<TGuard> = TGuard extends Guard<infer TComplete> ? TComplete : never;

export const guard =
  <TComplete>(test: (value: unknown) => boolean): Guard<TComplete> =>
  <T>(value: T): value is T & TComplete =>
    test(value);

/** The value must be there. */
export const present = guard<NonNullable<unknown>>(isNonNullable);
/** The field must be there, but may be null. */
export const anything = guard<unknown>(() => true);
export const text = guard<string>(isString);
export const flag = guard<boolean>((value) => typeof value === 'boolean');
export const number = guard<number>((value) => typeof value === 'number');

export const oneOf = <const TName extends string>(...names: TName[]) =>
  guard<TName>((value) => names.some((name) => name === value));

export const optional = <TComplete>(passes: Guard<TComplete>) =>
  guard<TComplete | undefined>((value) => value === undefined || passes(value));

export function record<TFields extends object>(fields: { [K in keyof TFields]: Guard<TFields[K]> }) {
  const tests = Object.entries<Guard<unknown>>(fields);
  return guard<TFields>(
    (value) => isObject(value) && tests.every(([name, passes]) => name in value && passes(value[name])),
  );
}

export const listOf = <TEntry>(passes: Guard<TEntry>) =>
  guard<TEntry[]>((value) => Array.isArray(value) && value.every((entry) => passes(entry)));
