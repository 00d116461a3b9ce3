import type { AccessibilityRole, AccessibilityState } from 'react-native';

/** What browsers call the states of a control. A button that is chosen counts as pressed down there. */
export function ariaState({ selected, checked, expanded, busy }: AccessibilityState = {}, role?: AccessibilityRole) {
  return {
    ...(selected !== undefined && { [role === 'button' ? 'aria-pressed' : 'aria-selected']: selected }),
    ...(checked !== undefined && { 'aria-checked': checked }),
    ...(expanded !== undefined && { 'aria-expanded': expanded }),
    ...(busy && { 'aria-busy': true }),
  };
}
