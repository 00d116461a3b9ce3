import type { HostInstance } from 'react-native';

/** Takes readers of the screen, and the keyboard, to a view that can have the focus. */
export const focusReader = (view: HostInstance | null) => (view as HTMLElement | null)?.focus({ preventScroll: true });
