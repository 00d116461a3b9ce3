import { createCustomStorage, safeParse } from 'core-utils';
import type { PersistStorage } from 'zustand/middleware';

import { attempt } from './attempt';
import { secureStorage } from './secureStorage';

const ACCESS = 'waiting-order';

/**
 * Whoever can open an order may pay and cancel it, so what opens it lies in the system's secure store, as the session's
 * token does. That store is slow and outlives the app on some phones: it is read only where the plain files know of the order.
 */
export function createWaitingOrderStorage<TState extends { order: { access: unknown } | null }>() {
  const storage = createCustomStorage<TState>();
  const withAccess = (state: TState, access: unknown): TState => ({
    ...state,
    order: state.order && { ...state.order, access },
  });
  return {
    ...storage,
    setItem: (name, item) => {
      const access = item.state.order?.access;
      attempt(() => secureStorage.setItem(ACCESS, access ? JSON.stringify(access) : null));
      storage.setItem(name, { ...item, state: withAccess(item.state, null) });
    },
    getItem: (name) => {
      const item = storage.getItem(name);
      if (!item?.state.order) return item;
      const access = attempt(() => safeParse(secureStorage.getItem(ACCESS)));
      return { ...item, state: access ? withAccess(item.state, access) : { ...item.state, order: null } };
    },
  } satisfies PersistStorage<TState>;
}
