import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/**
 * Has readers of the screen say a text when it appears or changes, wherever they are. Phones don't do so for the role
 * "alert", which is what browsers need in its place.
 */
export function useAnnouncement(text?: string | null) {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
}
