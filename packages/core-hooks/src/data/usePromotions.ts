import { Device } from 'core-theme';
import { useCallback, useRef } from 'react';
import type { View } from 'react-native';

import { useBottomTabHeight } from '../layout/useBottomTabHeight';

interface Entry<Promotion> {
  element: Pick<View, 'measureInWindow'>;
  promotion: Promotion;
  state: 'unseen' | 'seen';
}

/** Reports a promotion each time it comes into sight. Screens register the views and say when to look. */
export function usePromotions<Promotion>({ onSeen }: { onSeen?: (promotion: Promotion) => void } = {}) {
  const { height: tabHeight } = useBottomTabHeight();
  const promotions = useRef<Entry<Promotion>[]>([]);

  const addPromotions = useCallback((entries: Entry<Promotion>[]) => {
    promotions.current.push(...entries);
  }, []);
  const addPromotion = useCallback((entry: Omit<Entry<Promotion>, 'state'>) => {
    promotions.current.push({ ...entry, state: 'unseen' });
  }, []);
  const resetPromotions = useCallback(() => {
    promotions.current = [];
  }, []);
  const checkVisibility = useCallback(() => {
    for (const entry of promotions.current) {
      entry.element.measureInWindow((_x, top, _width, height) => {
        const isVisible = top < Device.window.height - tabHeight && top + height > 0;
        if (entry.state === 'unseen' && isVisible) {
          entry.state = 'seen';
          onSeen?.(entry.promotion);
        } else if (entry.state === 'seen' && !isVisible) entry.state = 'unseen';
      });
    }
  }, [tabHeight, onSeen]);

  return { addPromotion, addPromotions, checkVisibility, resetPromotions, promotions };
}
