import { createStore } from 'core-stores';
import { useState } from 'react';

import { useBusyAction } from '../general/useBusyAction';
import { useUnmount } from '../general/useUnmount';

interface RunningSignIn {
  running: symbol | null;
  setRunning: (running: symbol | null) => void;
}

const useRunningSignIn = createStore<RunningSignIn>((set) => ({
  running: null,
  setRunning: (running) =>
    set((state) => {
      state.running = running;
    }),
}));

/** Until the answer is there nobody can say whose cart the shop would show. */
export const isSigningIn = () => useRunningSignIn.getState().running !== null;

/**
 * For each way into an account: two that run side by side would end in whichever the shop answers last. Gives the action,
 * whether it runs, and whether it has to rest since another one does.
 */
export function useSignInAction<Args extends unknown[]>(action: (...args: Args) => Promise<void>) {
  const [own] = useState(() => Symbol('sign-in'));
  const running = useRunningSignIn.use.running();

  const begin = () => {
    const { running: other, setRunning } = useRunningSignIn.getState();
    if (!other) setRunning(own);
    return !other;
  };
  const end = () => {
    const { running: latest, setRunning } = useRunningSignIn.getState();
    if (latest === own) setRunning(null);
  };
  // A service's page may never answer. Whoever opens the sign-in again finds every way open.
  useUnmount(end);

  const [run, isBusy] = useBusyAction(async (...args: Args) => {
    if (!begin()) return;
    try {
      await action(...args);
    } finally {
      end();
    }
  });
  return [run, isBusy, running !== null && running !== own] as const;
}
