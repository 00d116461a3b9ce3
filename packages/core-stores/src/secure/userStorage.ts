import { createCustomStorage, Logger } from 'core-utils';
import type { PersistStorage } from 'zustand/middleware';

import { secureStorage } from './secureStorage';

interface Session {
  token: string | null;
  authState: 'authenticated' | 'unauthenticated';
}

const TOKEN = 'user-token';

function attempt<TResult>(action: () => TResult) {
  try {
    return action();
  } catch (error) {
    Logger.sentry.captureException(error, { tags: { scope: 'secure-storage' } });
    return null;
  }
}

/**
 * Keeps the token in the system's secure store and the rest of the state with the other stores. The secure store
 * outlives the app on some phones: without the rest, its token belongs to an earlier installation and is ignored.
 */
export function createUserStorage<TState extends Session>(): PersistStorage<TState> {
  const storage = createCustomStorage<TState>();
  let savedToken: string | null | undefined;

  const setItem: PersistStorage<TState>['setItem'] = (name, item) => {
    const { token } = item.state;
    // The state changes often, the token seldom, and the secure store is slow. What it refused is tried again.
    if (token !== savedToken)
      attempt(() => {
        secureStorage.setItem(TOKEN, token);
        savedToken = token;
      });
    return storage.setItem(name, { ...item, state: { ...item.state, token: null } });
  };

  return {
    ...storage,
    setItem,
    getItem: (name) => {
      const item = storage.getItem(name);
      if (!item) return null;
      const { authState, token: openToken } = item.state;
      const isSignedIn = authState === 'authenticated';
      const token = isSignedIn ? openToken || attempt(() => secureStorage.getItem(TOKEN)) : null;
      const restored = {
        ...item,
        state: { ...item.state, token, authState: token ? 'authenticated' : 'unauthenticated' },
      };
      // Earlier versions of the app kept the token in the open.
      if (openToken) setItem(name, restored);
      else savedToken = token;
      return restored;
    },
  };
}
