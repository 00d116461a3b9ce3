import { type EffectCallback, useEffect, useEffectEvent } from 'react';

export function useEffectOnce(effect: EffectCallback) {
  const run = useEffectEvent(effect);
  useEffect(() => run(), []);
}
