import { useUserSizes } from 'core-hooks';
import { useSaveMySizesStore } from 'core-stores';
import { useEffect, useEffectEvent } from 'react';

/** A link opens the editor without the customer's sizes. Until they are there, nothing can be changed or saved. */
export function useFilledSizes() {
  const isFilled = useSaveMySizesStore.use.initialSizes() !== null;
  const { sizes, isKnown } = useUserSizes();
  const fill = useEffectEvent(() => useSaveMySizesStore.getState().setInitialSizes(sizes));
  useEffect(() => {
    if (isKnown && !isFilled) fill();
  }, [isKnown, isFilled]);
  return isFilled;
}
