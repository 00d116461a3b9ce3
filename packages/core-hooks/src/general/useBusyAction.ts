import { useRef, useState } from 'react';

/**
 * For buttons that send something: the action with a flag that is true until all of it has ended, and a press in the
 * meantime does nothing. The flag alone would come too late for the second tap of a double one.
 */
export function useBusyAction<Args extends unknown[]>(action: (...args: Args) => Promise<void>) {
  const isRunning = useRef(false);
  const [isBusy, setIsBusy] = useState(false);

  const run = async (...args: Args) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsBusy(true);
    try {
      await action(...args);
    } finally {
      isRunning.current = false;
      setIsBusy(false);
    }
  };

  return [run, isBusy] as const;
}
