import { AccessibilityInfo, type HostInstance } from 'react-native';

/** Takes readers of the screen to a view. */
export function focusReader(view: HostInstance | null) {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}

/** Takes readers of the screen from the control that has opened something into what has opened. */
export const moveReader = (_opener: HostInstance | null, start: HostInstance | null) => focusReader(start);
