import { useEffect, useRef } from 'react';
import { type GestureResponderEvent, type HostInstance, Platform, type PressableProps, type View } from 'react-native';

import { focusReader } from './readerFocus';

// The way of readers of the screen: into what opens, and back to where they were.

/** Begins at this view of what has just opened. In browsers a field in there may have the focus already. */
export function useReaderStart() {
  const start = useRef<View>(null);
  useEffect(() => {
    if (Platform.OS !== 'web') focusReader(start.current);
  }, []);
  return start;
}

let lastPressed: HostInstance | null = null;

/** Every press of the kit passes through here: what opens next has been opened by this control. */
export const rememberOpener = (onPress: PressableProps['onPress']) =>
  onPress &&
  ((event: GestureResponderEvent) => {
    lastPressed = (event?.currentTarget ?? null) as unknown as HostInstance | null;
    onPress(event);
  });

// Read in the hook itself, the compiler would take it for a constant.
const getLastPressed = () => lastPressed;

/** Readers of the screen return from a sheet or a dialog to the control that has opened it. */
export function useReturnToOpener(isOpen: boolean) {
  useEffect(() => {
    if (!isOpen) return;
    const opener = getLastPressed();
    return () => focusReader(opener);
  }, [isOpen]);
}
