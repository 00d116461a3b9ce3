import { useEffect, useEffectEvent, useState } from 'react';

import { useBackToClose } from './useBackToClose';
import { useIsInFront } from './useIsInFront';

/**
 * For whatever a page opens over itself: a sheet, a question, a menu. It closes as another page comes over its own, or
 * shoppers would act on something that they no longer see, and by "back", which then doesn't leave the page. Tells
 * whether it shows.
 */
export function useLayer(isOpen: boolean, close: () => void) {
  const isInFront = useIsInFront();
  // Phones let a covered page rest: what `close` changes can come as late as the page's return. It must not show again.
  const [wasCovered, setWasCovered] = useState(false);
  const isCovered = isOpen && (wasCovered || !isInFront);
  if (isCovered !== wasCovered) setWasCovered(isCovered);

  const leave = useEffectEvent(close);
  useEffect(() => {
    if (isCovered) leave();
  }, [isCovered]);

  const isShown = isOpen && !isCovered;
  useBackToClose(isShown, close);
  return isShown;
}
