/*
 * Darkens what lies behind a sheet, in step with the sheet's own movement. While the sheet is
 * shown, the shade holds a button that closes it. For a sheet on its way out there is a variant
 * without the button, which lets presses through.
 */
import { type BottomSheetBackdropProps, useBottomSheet } from '@gorhom/bottom-sheet';
import { useTranslation } from 'core-hooks';
import type { ReactNode } from 'react';
import { useAnimatedStyle } from 'react-native-reanimated';

import { PlatformPressable } from '../../styling/PlatformPressable';
import { useReaderStart } from '../../styling/readerWay';
import { ABox } from '../Box';
import { LEAVING } from './usePresentation';

/**
 * The opacity of the black once the sheet has reached its lowest height.
 */
const SHADE = 0.4;

/**
 * Children decide about touches too: with none, the shade ignores them and they reach the screen
 * below.
 */
function Shade({ animatedIndex, style, children }: BottomSheetBackdropProps & { children?: ReactNode }) {
  // The index is -1 for a closed sheet and 0 at its first height. Halfway up, at -0.5, the opacity
  // is 0.4 * 0.5 = 0.2. The limits keep it at 0.4 when the sheet is pulled on to index 1 or
  // higher.
  const fade = useAnimatedStyle(() => ({ opacity: SHADE * Math.min(1, Math.max(0, animatedIndex.get() + 1)) }));
  return (
    <ABox pointerEvents={children ? 'auto' : 'none'} bg="singletons.black" style={[style, fade]}>
      {children}
    </ABox>
  );
}

/** A press beside a sheet closes it. */
export function Backdrop(props: BottomSheetBackdropProps) {
  const { t } = useTranslation();
  const { close } = useBottomSheet();
  return (
    <Shade {...props}>
      <PlatformPressable
        ref={useReaderStart()}
        accessibilityRole="button"
        accessibilityLabel={t('general.close')}
        onPress={() => close(LEAVING)}
        style={{ flex: 1 }}
      />
    </Shade>
  );
}

/** A closing sheet needs most of a second. What lies below it can be pressed at once. */
export const LeavingBackdrop = (props: BottomSheetBackdropProps) => <Shade {...props} />;
