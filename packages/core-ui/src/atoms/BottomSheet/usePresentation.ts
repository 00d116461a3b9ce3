import type { BottomSheetModal as PlatformSheet } from '@gorhom/bottom-sheet';
import { duration } from 'core-theme';
import { useEffect, useRef } from 'react';
import { Easing } from 'react-native-reanimated';

/** The platform's spring would take a second. */
export const LEAVING = { duration: duration.d250, easing: Easing.out(Easing.cubic) };

/** Keeps the platform's sheet, which is told to come and go, in step with `isOpen`. */
export function usePresentation(isOpen: boolean, onDismiss?: () => void) {
  const sheet = useRef<PlatformSheet>(null);
  const phase = useRef<'away' | 'up' | 'leaving'>('away');
  const isWanted = useRef(false);

  useEffect(() => {
    isWanted.current = isOpen;
    if (isOpen && phase.current === 'away') {
      phase.current = 'up';
      sheet.current?.present();
    }
    // A sheet that is dismissed a second time, after a gesture has closed it, never opens again.
    if (!isOpen && phase.current === 'up') {
      phase.current = 'leaving';
      sheet.current?.dismiss(LEAVING);
    }
  }, [isOpen]);

  return {
    sheet,
    finish: () => {
      // While it leaves, the platform's sheet does not listen. It comes back afterwards.
      const isWantedBack = phase.current === 'leaving' && isWanted.current;
      phase.current = isWantedBack ? 'up' : 'away';
      if (isWantedBack) sheet.current?.present();
      else onDismiss?.();
    },
  };
}
