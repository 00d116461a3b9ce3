import { useCallback, useLayoutEffect, useRef } from 'react';

type Run<Args extends unknown[], Result> = (...args: Args) => Result;

/** A function that stays the same for ever and calls the newest one it was given: what holds it need not be drawn again. */
export function useLatest<Args extends unknown[], Result>(run: Run<Args, Result>): Run<Args, Result>;
export function useLatest<Args extends unknown[], Result>(run?: Run<Args, Result>): Run<Args, Result | undefined>;
export function useLatest<Args extends unknown[], Result>(run?: Run<Args, Result>) {
  const latest = useRef(run);
  useLayoutEffect(() => {
    latest.current = run;
  });
  return useCallback((...args: Args) => latest.current?.(...args), []);
}
