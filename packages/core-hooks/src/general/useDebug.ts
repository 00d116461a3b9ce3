import { Logger } from 'core-utils';
import { useEffect } from 'react';

/** Logs when the calling component comes and goes. */
export function useDebug() {
  useEffect(() => {
    Logger.json('RENDER');
    return () => Logger.json('UNMOUNT');
  }, []);
}
