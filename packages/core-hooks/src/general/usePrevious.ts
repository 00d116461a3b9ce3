import { useEffect, useRef } from 'react';

/** The value that was passed at the previous render. */
export function usePrevious<Value>(value: Value): Value | undefined {
  // Reading a ref while rendering is the point here; the compiler would keep the first answer.
  'use no memo';
  const previous = useRef<Value>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
}
