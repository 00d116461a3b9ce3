import { useLayoutEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, ViewStyle } from 'react-native';

/** A busy button has no label to give it its size, so it keeps the one that it had with its label. */
export function useSteadySize(isLoading: boolean) {
  const size = useRef<ViewStyle>(undefined);
  const [steadySize, setSteadySize] = useState<ViewStyle>();

  useLayoutEffect(() => setSteadySize(isLoading ? size.current : undefined), [isLoading]);

  return {
    steadySize,
    onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      if (!isLoading) size.current = { width: layout.width, height: layout.height, maxWidth: '100%' };
    },
  };
}
