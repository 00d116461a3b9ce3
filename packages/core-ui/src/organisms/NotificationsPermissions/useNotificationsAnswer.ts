import { useUnmount } from 'core-hooks';
import { Firebase } from 'core-services';
import { useUserStore } from 'core-stores';
import { useRef, useState } from 'react';

import { subscribeDevice } from './subscribeDevice';

interface Options {
  /** What analytics calls the screen. */
  location: string | null;
  /** In place of the subscription, for a phone that has to be asked another way. */
  subscribe?: typeof subscribeDevice;
  /** Awaited between the answer and the end. */
  prepareEnd?: () => Promise<unknown>;
  onEnd: () => void;
}

/** The two answers to the permission page. The last one counts: it ends an earlier one that is still under way. */
export function useNotificationsAnswer({ location, subscribe = subscribeDevice, prepareEnd, onEnd }: Options) {
  const [isLoading, setIsLoading] = useState(false);
  const latest = useRef<symbol>(undefined);
  useUnmount(() => {
    latest.current = undefined;
  });

  const begin = () => {
    const own = Symbol('answer');
    latest.current = own;
    return () => latest.current === own;
  };
  const end = async (isAccepted: boolean, isLatest: () => boolean) => {
    useUserStore.getState().setDidAskPermissions(isAccepted);
    await prepareEnd?.();
    if (!isLatest()) return;
    setIsLoading(false);
    onEnd();
  };

  return {
    isLoading,
    handleContinue: async () => {
      const isLatest = begin();
      setIsLoading(true);
      await subscribe(location, isLatest);
      if (isLatest()) await end(true, isLatest);
    },
    handleMaybeLater: async () => {
      const isLatest = begin();
      setIsLoading(false);
      Firebase.Analytics.logEvent('notification_status', { location, status: 'later' });
      await end(false, isLatest);
    },
  };
}
