import { Logger } from 'core-utils';
import { useCallback, useRef, useState } from 'react';
import type { View } from 'react-native';

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Where the buttons lie inside their row, once all of them are known. */
export function useTabFrames(count: number) {
  const row = useRef<View>(null);
  const buttons = useRef<(View | null)[]>([]);
  const [frames, setFrames] = useState<Frame[]>([]);

  const measure = useCallback(() => {
    const found: Frame[] = [];
    const { current } = row;
    if (!current) return;
    buttons.current.slice(0, count).forEach((button, index) => {
      button?.measureLayout(
        current,
        (x, y, width, height) => {
          found[index] = { x, y, width, height };
          if (Object.keys(found).length === count) setFrames(found);
        },
        () => Logger.log('error', 'A tab button could not be measured'),
      );
    });
  }, [count]);

  const setButton = useCallback((index: number, button: View | null) => {
    buttons.current[index] = button;
  }, []);
  return { row, frames, measure, setButton };
}
