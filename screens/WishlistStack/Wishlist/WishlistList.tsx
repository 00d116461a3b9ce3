/*
 * Renders the shopper's lists as swipeable rows and holds the one set in which the rows register
 * themselves. Scrolling, or a row asking for it, closes everything in that set.
 */
import { useScrollToTop } from '@react-navigation/native';
import type { CustomerListDataFragment } from 'core-api';
import { spacing } from 'core-theme';
import { useRef } from 'react';
import { FlatList } from 'react-native';

import { WishlistListItem } from './WishlistListItem';

/** Whatever moves closes the row that is swiped open. */
export function WishlistList({ data }: { data: CustomerListDataFragment[] }) {
  const list = useRef<FlatList<CustomerListDataFragment>>(null);
  // The set must stay the same object between renders, since rows add and remove themselves in it.
  // Changing it causes no render.
  const rows = useRef(new Set<{ close: () => void }>()).current;
  const resetAll = () => {
    for (const row of rows) row.close();
  };
  // A press on the tab that is already active scrolls back to the top.
  useScrollToTop(list);
  return (
    <FlatList
      ref={list}
      data={data}
      keyExtractor={({ id }, index) => id ?? String(index)}
      renderItem={({ item }) => <WishlistListItem list={item} rows={rows} resetAll={resetAll} />}
      onScroll={resetAll}
      scrollEventThrottle={16}
      alwaysBounceVertical={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: spacing.s84 }}
    />
  );
}
