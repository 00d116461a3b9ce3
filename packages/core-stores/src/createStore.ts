import { createCustomStorage, isLike, isObject, Logger } from 'core-utils';
import { type Draft, enableMapSet, produce } from 'immer';
import { create, type StateCreator } from 'zustand';
import { type PersistOptions, persist } from 'zustand/middleware';

enableMapSet();

/** Changes a working copy in place; the store makes the next state of it and keeps the identity of all that is equal. */
export type Update<TState> = (change: (state: Draft<TState>) => void) => void;
/** The first state of a store: its data and the actions, which are the only ones to change it. */
export type Slice<TState> = (set: Update<TState>) => TState;

interface ReadableStore<TState> {
  <TSelected>(selector: (state: TState) => TSelected): TSelected;
  getState: () => TState;
  subscribe: (listener: (state: TState, previous: TState) => void) => () => void;
  /** For tests. The app changes a store through its actions. */
  setState: (state: Partial<TState>) => void;
}

interface ZustandStore<TState> extends ReadableStore<TState> {
  getInitialState: () => TState;
}

export interface Store<TState> extends ReadableStore<TState> {
  /** One hook a field, so that a component follows only what it reads: `useUserStore.use.token()`. */
  use: { [TField in keyof TState]: () => TState[TField] };
  /** Puts the first values back. */
  reset: () => void;
}

function withFieldHooks<TState extends object>(store: ZustandStore<TState>): Store<TState> {
  const fields = Object.keys(store.getState()) as (keyof TState)[];
  const hooks = fields.map((field) => [field, () => store((state) => state[field])]);
  return Object.assign(store, {
    use: Object.fromEntries(hooks) as Store<TState>['use'],
    reset: () => store.setState(store.getInitialState()),
  });
}

/** A change that leaves everything equal makes no new state: nothing is drawn again and nothing is written. */
const withUpdates =
  <TState>(slice: Slice<TState>): StateCreator<TState> =>
  (set, get) =>
    slice((change) => {
      const next = produce(get(), (state) => {
        change(state);
      });
      if (next !== get()) set(next, true);
    });

export const createStore = <TState extends object>(slice: Slice<TState>) =>
  withFieldHooks(create<TState>()(withUpdates(slice)));

interface Persistence<TState> extends Pick<PersistOptions<TState, TState>, 'migrate' | 'storage'> {
  name: string;
  version: number;
  /** For fields that begin as null or empty, which doesn't tell what belongs in them. */
  examples?: Partial<TState>;
}

/**
 * Puts what was stored in the place of the first values. An earlier version of the app may have written a field of
 * another shape: it counts as missing, or whoever reads it would break at every start.
 */
const restore =
  <TState extends object>({ name, examples }: Persistence<TState>) =>
  (stored: unknown, first: TState): TState => {
    const isUsable = ([field, value]: [string, unknown]) => {
      if (!(field in first)) return false;
      const key = field as keyof TState;
      if (value === null && first[key] === null) return true;
      if (isLike(value, first[key]) && isLike(value, examples?.[key])) return true;
      Logger.sentry.captureMessage(`What is stored in ${name} as "${field}" has another shape`);
      return false;
    };
    return { ...first, ...Object.fromEntries(Object.entries(isObject(stored) ? stored : {}).filter(isUsable)) };
  };

/** The state is there as soon as the store is created: screens and start-up code read it without waiting. */
export const createPersistedStore = <TState extends object>(slice: Slice<TState>, options: Persistence<TState>) =>
  withFieldHooks(
    create<TState>()(
      persist(withUpdates(slice), {
        storage: createCustomStorage<TState>(),
        merge: restore(options),
        ...options,
      }),
    ),
  );
