import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetModal as PlatformSheet,
  type BottomSheetModalProps as PlatformSheetProps,
} from '@gorhom/bottom-sheet';
import { getColor, useTheme } from 'core-theme';
import { type ReactNode, useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BottomSheetBackground } from './BottomSheetBackground';

export interface BottomSheetModalProps extends Omit<PlatformSheetProps, 'children' | 'snapPoints'> {
  isOpen: boolean;
  /** Heights in points or shares of the window ("50%"). Without them the sheet is as high as its content. */
  snapPoints?: (number | string)[];
  /** The sheet is closed now, by a gesture, the back button or `isOpen`. The caller keeps `isOpen` in step with it. */
  onDismiss?: () => void;
  children?: ReactNode;
}

const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop {...props} appearsOnIndex={0} disappearsOnIndex={-1} opacity={0.4} />
);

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
  const sheet = useRef<PlatformSheet>(null);
  const isPresented = useRef(false);

  useEffect(() => {
    if (isOpen) sheet.current?.present();
    // A sheet that is dismissed a second time, after a gesture has closed it, never opens again.
    else if (isPresented.current) sheet.current?.dismiss();
    isPresented.current = isOpen;
  }, [isOpen]);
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
      backdropComponent={Backdrop}
      backgroundComponent={BottomSheetBackground}
      handleIndicatorStyle={{ width: 36, backgroundColor: getColor(theme, 'inputBorder') }}
      {...props}
      onDismiss={() => {
        isPresented.current = false;
        onDismiss?.();
      }}
    >
      {children}
    </PlatformSheet>
  );
}
