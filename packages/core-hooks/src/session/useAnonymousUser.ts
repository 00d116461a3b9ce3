import { signInAnonymously } from 'core-services';
import { Logger } from 'core-utils';
import { useState } from 'react';

import { useMount } from '../general/useMount';

type AnonymousUser = Awaited<ReturnType<typeof signInAnonymously>>;

/** Gives the phone an identity of its own at Firebase; null until it has one. */
export function useAnonymousUser() {
  const [user, setUser] = useState<AnonymousUser | null>(null);
  useMount(() => {
    signInAnonymously().then(setUser).catch(Logger.sentry.captureException);
  });
  return user;
}
