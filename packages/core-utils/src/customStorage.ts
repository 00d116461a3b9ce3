import { createMMKV } from 'react-native-mmkv';
import type { StorageValue } from 'zustand/middleware';

import { Logger } from './logger';
import { isObject } from './values';

/** JSON has no maps, sets and instants: they are written as a record of this one name. */
const MARK = '@type';

function encode(this: Record<string, unknown>, key: string, value: unknown) {
  // The second argument is a date's text already.
  const original = this[key];
  if (original instanceof Date) return { [MARK]: 'date', value: original.getTime() };
  if (original instanceof Map) return { [MARK]: 'map', value: [...original] };
  if (original instanceof Set) return { [MARK]: 'set', value: [...original] };
  return value;
}

function decode(_key: string, value: unknown) {
  if (!isObject(value) || !(MARK in value)) return value;
  switch (value[MARK]) {
    case 'date':
      return new Date((value.value as number | null) ?? Number.NaN);
    case 'map':
      return new Map(value.value as [unknown, unknown][]);
    case 'set':
      return new Set(value.value as unknown[]);
    default:
      return value;
  }
}

function parseItem<TState>(text: string) {
  const item: unknown = JSON.parse(text, decode);
  if (!isObject(item) || !isObject(item.state)) throw new Error('The stored item holds no state');
  return item as unknown as StorageValue<TState>;
}

const storage = createMMKV({ id: 'stores' });

/**
 * Where persisted stores keep their items. It is read synchronously, so a store has its state as soon as it is created,
 * and gives back maps, sets and dates as such. An item that cannot be read is reported and counts as missing.
 */
export const createCustomStorage = <TState>() => ({
  getItem: (name: string): StorageValue<TState> | null => {
    try {
      const text = storage.getString(name);
      return text ? parseItem<TState>(text) : null;
    } catch (error) {
      Logger.sentry.captureException(error, { tags: { scope: 'storage', item: name } });
      return null;
    }
  },
  setItem: (name: string, item: StorageValue<TState>) => {
    try {
      storage.set(name, JSON.stringify(item, encode));
    } catch (error) {
      Logger.sentry.captureException(error, { tags: { scope: 'storage', item: name } });
    }
  },
  removeItem: (name: string) => {
    storage.remove(name);
  },
});
