import { ABox } from 'core-ui';
import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

/** Covers the map while an address is searched for. */
export function SearchPickupPointsOverlay({ isOpen }: { isOpen: boolean }) {
  const opacity = useSharedValue(0);
  useEffect(() => opacity.set(withTiming(isOpen ? 1 : 0, { duration: 400 })), [isOpen, opacity]);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return <ABox absolute inset={0} bg="surface.light" pointerEvents="none" style={fade} />;
}
