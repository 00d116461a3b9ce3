import { createCustomStorage, isString } from 'core-utils';
import type { PersistStorage } from 'zustand/middleware';

import { attempt } from './attempt';
import { secureStorage } from './secureStorage';

interface Session {
  token: string | null;
  authState: 'authenticated' | 'unauthenticated';
  customerId: string | null;
}

const TOKEN = 'user-token';

const readToken = () => secureStorage.getItem(TOKEN);

/**
 * Keeps the token in the system's secure store and the rest of the state with the other stores. The secure store
 * outlives the app on some phones: without the rest, its token belongs to an earlier installation and is ignored.
 */
export function createUserStorage<TState extends Session>(): PersistStorage<TState> {
  const storage = createCustomStorage<TState>();
  let savedToken: string | null | undefined;
  /** A session whose token could not be read. It waits for the next start, unless somebody signs in before. */
  let unread: Omit<Session, 'token'> | null = null;

  const setItem: PersistStorage<TState>['setItem'] = (name, item) => {
    const { token } = item.state;
    if (token) unread = null;
    // The state changes often, the token seldom, and the secure store is slow. What it refused is tried again.
    if (token !== savedToken)
      attempt(() => {
        secureStorage.setItem(TOKEN, token);
        savedToken = token;
      });
    return storage.setItem(name, { ...item, state: { ...item.state, ...unread, token: null } });
  };

  const restoreToken = ({ authState, customerId, token }: Session) => {
    if (authState !== 'authenticated') return null;
    if (token && isString(token)) return token;
    // Apple's phones refuse until they have been unlocked once, and others fail now and then.
    const stored = attempt(readToken) ?? attempt(readToken);
    if (stored === undefined) unread = { authState, customerId };
    return stored ?? null;
  };

  return {
    ...storage,
    setItem,
    getItem: (name) => {
      const item = storage.getItem(name);
      if (!item) return null;
      const token = restoreToken(item.state);
      const session: Session = token
        ? { token, authState: 'authenticated', customerId: item.state.customerId }
        : { token, authState: 'unauthenticated', customerId: null };
      const restored = { ...item, state: { ...item.state, ...session } };
      // Earlier versions of the app kept the token in the open.
      if (item.state.token) setItem(name, restored);
      else savedToken = token;
      return restored;
    },
  };
}
