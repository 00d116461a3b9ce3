import { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { ABox } from '../Box';

export interface TabFrame {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Props {
  /** The tabs' frames within the row, in order. */
  measures: TabFrame[];
  routesLength: number;
  /** Where between the tabs the mark stands: a tab's index times `inputRangeOffset`. */
  currentIndex: SharedValue<number>;
  inputRangeOffset?: number;
  /** Distance from the row's lower edge. Without it the mark lies along the upper one. */
  bottom?: number;
}

/** The line that slides from tab to tab. */
export function Indicator({ measures, routesLength, currentIndex, inputRangeOffset = 1, bottom }: Props) {
  const stops = measures.map((_, index) => index * inputRangeOffset);
  const lefts = measures.map(({ x }) => x);
  const widths = measures.map(({ width }) => width);
  const style = useAnimatedStyle(() => {
    const at = (values: number[]) =>
      values.length > 1 ? interpolate(currentIndex.get(), stops, values, 'clamp') : (values[0] ?? 0);
    return { width: at(widths), transform: [{ translateX: at(lefts) }] };
  });
  if (measures.length === 0 || measures.length !== routesLength) return null;
  return (
    <ABox
      absolute
      left={0}
      top={bottom === undefined ? 0 : undefined}
      bottom={bottom}
      h="s2"
      bg="primary.base"
      pointerEvents="none"
      style={style}
    />
  );
}
