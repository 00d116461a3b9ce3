import { replaceEqualDeep } from '@tanstack/react-query';
import { useState } from 'react';

/** For what each answer builds anew: whatever stayed the same is the same record again and isn't drawn again. */
export function useUnchanged<T>(value: T): T {
  const [last, setLast] = useState(value);
  const next = replaceEqualDeep(last, value);
  if (next !== last) setLast(next);
  return next;
}
