import { useCallback } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

/** A view's frame for animated styles: they follow it without drawing the component again. */
export function useLayout() {
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const width = useSharedValue(0);
  const height = useSharedValue(0);
  const onLayout = useCallback(
    ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      y.set(layout.y);
      x.set(layout.x);
      width.set(layout.width);
      height.set(layout.height);
    },
    [x, y, width, height],
  );
  return { x, y, width, height, onLayout };
}
