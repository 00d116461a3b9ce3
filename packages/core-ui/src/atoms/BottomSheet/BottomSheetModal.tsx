import {
  BottomSheetModal as PlatformSheet,
  type BottomSheetModalProps as PlatformSheetProps,
} from '@gorhom/bottom-sheet';
import { useLayer } from 'core-hooks';
import { getColor, radii, useTheme } from 'core-theme';
import type { ReactNode } from 'react';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { useReturnToOpener } from '../../styling/readerWay';
import { Backdrop, LeavingBackdrop } from './Backdrop';
import { BottomSheetBackground } from './BottomSheetBackground';
import { Handle } from './Handle';
import { usePresentation } from './usePresentation';

export interface BottomSheetModalProps extends Omit<PlatformSheetProps, 'children' | 'snapPoints'> {
  isOpen: boolean;
  /** Heights in points or shares of the window ("50%"). Without them the sheet is as high as its content. */
  snapPoints?: (number | string)[];
  /** The shopper closes the sheet, by a gesture or the back button. The caller keeps `isOpen` in step with it. */
  onDismiss?: () => void;
  children?: ReactNode;
}

/** What begins with a bar of its own would fill the corners of the background. */
const round = { borderTopLeftRadius: radii.rb8, borderTopRightRadius: radii.rb8, overflow: 'hidden' } as const;

export function BottomSheetModal({
  isOpen,
  snapPoints,
  onDismiss,
  onChange,
  children,
  ...props
}: BottomSheetModalProps) {
  const theme = useTheme();
  const insets = useSafeAreaInsets();
  const isShown = useLayer(isOpen, () => onDismiss?.());
  const { sheet, arrive, finish } = usePresentation(isShown, onDismiss);
  useReturnToOpener(isShown);

  return (
    <PlatformSheet
      ref={sheet}
      snapPoints={snapPoints}
      enableDynamicSizing={!snapPoints}
      topInset={insets.top}
      stackBehavior="push"
      // As one single piece, nothing in it could be reached by readers of the screen.
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      backdropComponent={isShown ? Backdrop : LeavingBackdrop}
      backgroundComponent={BottomSheetBackground}
      handleComponent={Handle}
      style={round}
      handleIndicatorStyle={{ width: 36, backgroundColor: getColor(theme, 'inputBorder') }}
      {...props}
      onAnimate={arrive}
      // Where the phone is to move less, the sheet is there at once, and tells of no way.
      onChange={(index, ...place) => {
        if (index >= 0) arrive();
        onChange?.(index, ...place);
      }}
      onDismiss={finish}
    >
      {/* It stands below the status bar, so nothing in it needs room for that. */}
      <SafeAreaInsetsContext value={{ ...insets, top: 0 }}>{children}</SafeAreaInsetsContext>
    </PlatformSheet>
  );
}
