import type { HostInstance } from 'react-native';

/** Takes readers of the screen, and the keyboard, to a view that can have the focus. */
export const focusReader = (view: HostInstance | null) => (view as HTMLElement | null)?.focus({ preventScroll: true });

/** Takes the keyboard from the control that has opened something into what has opened. A field in there may have it already. */
export function moveReader(opener: HostInstance | null, start: HostInstance | null) {
  if (document.activeElement === (opener as HTMLElement | null)) focusReader(start);
}
