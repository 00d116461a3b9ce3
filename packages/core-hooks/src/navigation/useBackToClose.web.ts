import { useEffect, useEffectEvent } from 'react';

import { closeInBrowser } from './closeInBrowser';

export function useBackToClose(isOpen: boolean, close: () => void) {
  const leave = useEffectEvent(close);
  useEffect(() => (isOpen ? closeInBrowser(() => leave()) : undefined), [isOpen]);
}
