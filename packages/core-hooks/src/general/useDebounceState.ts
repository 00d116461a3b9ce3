import { useState } from 'react';

import { useDebounce } from './useDebounce';

/** A state with a copy of it that follows once it has stayed the same for the delay (milliseconds). */
export function useDebounceState<Value>(initial: Value, delay = 500) {
  const [value, setValue] = useState(initial);
  return [value, setValue, useDebounce(value, delay)] as const;
}
