import { useNavigationListener } from 'core-hooks';
import { useEffect, useState } from 'react';

/** Longer than any screen takes to open. */
const LONGEST_TRANSITION = 700;

/** False while the calling screen opens. A screen that is simply there gets no event, so the wait ends by itself too. */
export function useTransitionEndState() {
  const [hasEnded, setHasEnded] = useState(false);
  useNavigationListener({ transitionEnd: () => setHasEnded(true) });
  useEffect(() => {
    const timer = setTimeout(() => setHasEnded(true), LONGEST_TRANSITION);
    return () => clearTimeout(timer);
  }, []);
  return hasEnded;
}
