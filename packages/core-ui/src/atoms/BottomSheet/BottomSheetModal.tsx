import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetModal as PlatformSheet,
  type BottomSheetModalProps as PlatformSheetProps,
} from '@gorhom/bottom-sheet';
import { getColor, useTheme } from 'core-theme';
import { type ReactNode, useEffect } from 'react';
import { BackHandler } from 'react-native';
import { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ABox } from '../Box';
import { BottomSheetBackground } from './BottomSheetBackground';
import { usePresentation } from './usePresentation';

export interface BottomSheetModalProps extends Omit<PlatformSheetProps, 'children' | 'snapPoints'> {
  isOpen: boolean;
  /** Heights in points or shares of the window ("50%"). Without them the sheet is as high as its content. */
  snapPoints?: (number | string)[];
  /** The sheet is closed now, by a gesture, the back button or `isOpen`. The caller keeps `isOpen` in step with it. */
  onDismiss?: () => void;
  children?: ReactNode;
}

const SHADE = 0.4;

const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop {...props} appearsOnIndex={0} disappearsOnIndex={-1} opacity={SHADE} />
);

/** A closing sheet needs most of a second. What lies below it can be pressed at once. */
function LeavingBackdrop({ animatedIndex, style }: BottomSheetBackdropProps) {
  const fade = useAnimatedStyle(() => ({ opacity: SHADE * Math.min(1, Math.max(0, animatedIndex.get() + 1)) }));
  return <ABox pointerEvents="none" bg="singletons.black" style={[style, fade]} />;
}

/** The phone's back button closes the sheet before it leaves the screen below. */
function useBackButton(isOpen: boolean, close: () => void) {
  useEffect(() => {
    if (!isOpen) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      close();
      return true;
    });
    return () => subscription.remove();
  }, [isOpen, close]);
}

export function BottomSheetModal({ isOpen, snapPoints, onDismiss, children, ...props }: BottomSheetModalProps) {
  const theme = useTheme();
  const { top } = useSafeAreaInsets();
  const { sheet, finish } = usePresentation(isOpen, onDismiss);
  useBackButton(isOpen, () => sheet.current?.dismiss());

  return (
    <PlatformSheet
      ref={sheet}
      snapPoints={snapPoints}
      enableDynamicSizing={!snapPoints}
      topInset={top}
      stackBehavior="push"
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      android_keyboardInputMode="adjustResize"
      backdropComponent={isOpen ? Backdrop : LeavingBackdrop}
      backgroundComponent={BottomSheetBackground}
      handleIndicatorStyle={{ width: 36, backgroundColor: getColor(theme, 'inputBorder') }}
      {...props}
      onDismiss={finish}
    >
      {children}
    </PlatformSheet>
  );
}
