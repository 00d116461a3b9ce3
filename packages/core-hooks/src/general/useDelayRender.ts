import { useEffect, useState } from 'react';

/** True once the delay (milliseconds) has passed. */
export function useDelayRender(delay: number) {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), delay);
    return () => clearTimeout(timer);
  }, [delay]);
  return isOver;
}
