import { useCallback, useState } from 'react';

/** An on/off state. The setter toggles when it gets no boolean, so that it can be a press handler itself. */
export function useBoolean(initial = false) {
  const [value, setValue] = useState(initial);
  const set = useCallback((next?: unknown) => setValue((last) => (typeof next === 'boolean' ? next : !last)), []);
  return [value, set] as const;
}
