import { useMeantPress } from 'core-hooks';
import type { KeyboardEvent } from 'react';

/** Makes words within a text a link. Browsers let the keyboard reach it, and leave it to us to follow it by Enter. */
export const useTextLink = (open: () => void) => ({
  accessibilityRole: 'link' as const,
  onPress: useMeantPress(open),
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key !== 'Enter') return;
    // The text around it may be something to press itself.
    event.stopPropagation();
    open();
  },
});
