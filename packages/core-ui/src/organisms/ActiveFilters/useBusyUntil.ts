import { useState } from 'react';

/** Busy from a tap until the next answer, also when that one still holds what was taken out. */
export function useBusyUntil(answer: object) {
  const [asked, setAsked] = useState<object>();
  return [asked === answer, () => setAsked(answer)] as const;
}
