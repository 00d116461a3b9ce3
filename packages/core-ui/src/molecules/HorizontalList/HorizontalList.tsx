import { spacing } from 'core-theme';
import { useRef } from 'react';
import { FlatList, type FlatListProps } from 'react-native';

import { useInteraction } from './useInteraction';

const contentStyle = { paddingHorizontal: spacing.s16 };

/** A row from one edge of the screen to the other that scrolls sideways. */
export function HorizontalList<Item>(props: Omit<FlatListProps<Item>, 'horizontal' | 'onScroll'>) {
  const list = useRef<FlatList<Item>>(null);
  const onScroll = useInteraction(list);
  return (
    <FlatList
      ref={list}
      horizontal
      onScroll={onScroll}
      scrollEventThrottle={100}
      showsHorizontalScrollIndicator={false}
      overScrollMode="never"
      contentContainerStyle={contentStyle}
      {...props}
    />
  );
}
