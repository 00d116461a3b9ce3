import { AccessibilityInfo, type HostInstance } from 'react-native';

/** Takes readers of the screen to a view. */
export function focusReader(view: HostInstance | null) {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}
