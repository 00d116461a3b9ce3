import { useEffect, useState } from 'react';

interface Options {
  /** A load that is over sooner shows no spinner. */
  delay?: number;
  /** A spinner stays at least this long. */
  minDuration?: number;
}

export const defaultOptions = { delay: 500, minDuration: 200 };

type Stage = 'IDLE' | 'DELAY' | 'DISPLAY' | 'EXPIRE';

/** Whether to show a spinner, so that spinners neither flash nor flicker. Times are in milliseconds. */
export function useSpinDelay(isLoading: boolean, { delay = 0, minDuration = 0 }: Options = defaultOptions) {
  const [stage, setStage] = useState<Stage>('IDLE');

  useEffect(() => {
    if (isLoading) setStage((last) => (last === 'IDLE' ? 'DELAY' : last));
    else setStage((last) => (last === 'DISPLAY' ? last : 'IDLE'));
  }, [isLoading]);

  useEffect(() => {
    if (stage !== 'DELAY' && stage !== 'DISPLAY') return;
    const [next, wait] = stage === 'DELAY' ? (['DISPLAY', delay] as const) : (['EXPIRE', minDuration] as const);
    const timer = setTimeout(() => setStage(next), wait);
    return () => clearTimeout(timer);
  }, [stage, delay, minDuration]);

  const isShown = stage === 'DISPLAY' || (stage === 'EXPIRE' && isLoading);
  // The load ended while the spinner had to stay: nothing else brings it back to its start.
  if (stage === 'EXPIRE' && !isLoading) setStage('IDLE');
  return isShown;
}
