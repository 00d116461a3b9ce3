import { useEffect, useState } from 'react';

/** Follows the value once it has stayed the same for the delay (milliseconds). */
export function useDebounce<Value>(value: Value, delay = 300) {
  const [debounced, setDebounced] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setDebounced(() => value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);
  return debounced;
}
