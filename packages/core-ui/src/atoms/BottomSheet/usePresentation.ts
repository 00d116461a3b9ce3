import type { BottomSheetModal as PlatformSheet } from '@gorhom/bottom-sheet';
import { duration } from 'core-theme';
import { type RefObject, useEffect, useRef } from 'react';
import { Easing } from 'react-native-reanimated';

/** The platform's spring would take a second. */
export const LEAVING = { duration: duration.d250, easing: Easing.out(Easing.cubic) };

type Phase = 'away' | 'called' | 'up' | 'leaving';

/** A sheet that is dismissed a second time, after a gesture has closed it, never opens again. */
function dismissOnce(sheet: RefObject<PlatformSheet | null>, phase: RefObject<Phase>) {
  if (phase.current !== 'up') return;
  phase.current = 'leaving';
  sheet.current?.dismiss(LEAVING);
}

/** Keeps the platform's sheet, which is told to come and go, in step with `isOpen`. */
export function usePresentation(isOpen: boolean, onDismiss?: () => void) {
  const sheet = useRef<PlatformSheet>(null);
  const phase = useRef<Phase>('away');
  const isWanted = useRef(false);

  useEffect(() => {
    isWanted.current = isOpen;
    if (!isOpen) dismissOnce(sheet, phase);
    else if (phase.current === 'away') {
      phase.current = 'called';
      sheet.current?.present();
    }
  }, [isOpen]);

  return {
    sheet,
    /** It begins to move. Dismissed any earlier than in the next frame, it would come all the same, and stay. */
    arrive: () =>
      requestAnimationFrame(() => {
        if (phase.current !== 'called') return;
        phase.current = 'up';
        if (!isWanted.current) dismissOnce(sheet, phase);
      }),
    finish: () => {
      // While it leaves, the platform's sheet does not listen. It comes back afterwards.
      const isWantedBack = phase.current === 'leaving' && isWanted.current;
      phase.current = isWantedBack ? 'called' : 'away';
      if (isWantedBack) sheet.current?.present();
      // Whoever has closed it knows, and may have opened another sheet by the same state while this one left.
      else if (isWanted.current) onDismiss?.();
    },
  };
}
