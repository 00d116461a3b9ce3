import type { ComponentProps } from 'react';
import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { ABox } from '../../atoms/Box';
import { Paginator } from '../../atoms/Paginator';

interface Props extends ComponentProps<typeof Paginator> {
  scrollY: SharedValue<number>;
}

/** The page dots over the slides. They give a little when the page is pulled down. */
export function PaginatorIndicator({ scrollX, scrollY, length }: Props) {
  const style = useAnimatedStyle(() => ({ transform: [{ translateY: Math.max(-scrollY.get(), 0) * 0.01 }] }));
  return (
    <ABox absolute left={0} right={0} bottom="s16" zIndex="z10" pointerEvents="none" style={style}>
      <Paginator length={length} scrollX={scrollX} />
    </ABox>
  );
}
