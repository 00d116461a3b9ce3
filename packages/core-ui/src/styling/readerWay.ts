import { useEffect, useRef } from 'react';
import type { GestureResponderEvent, HostInstance, PressableProps, View } from 'react-native';

import { focusReader, moveReader } from './readerFocus';

// The way of readers of the screen: into what opens, and back to where they were.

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

/** Begins at this view of what has just opened. */
export function useReaderStart() {
  const start = useRef<View>(null);
  useEffect(() => moveReader(getLastPressed(), start.current), []);
  return start;
}

/** Readers of the screen return from a sheet or a dialog to the control that has opened it. */
export function useReturnToOpener(isOpen: boolean) {
  useEffect(() => {
    if (!isOpen) return;
    const opener = getLastPressed();
    return () => focusReader(opener);
  }, [isOpen]);
}
