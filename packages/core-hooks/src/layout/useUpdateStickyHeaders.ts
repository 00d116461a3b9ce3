import { useCallback, useEffect, useState } from 'react';

/**
 * Positions of a list's sticky headers. Lists notice a change only when the positions go away for a moment:
 * `updateStickyHeaders` does that once the items are new.
 */
export function useUpdateStickyHeaders<Item, Index>(
  items: readonly Item[],
  getIndex: (item: Item, index: number, items: readonly Item[]) => Index | null,
) {
  const [stickyHeaderIndices, setIndices] = useState<Index[]>([]);
  const [isStale, setIsStale] = useState(true);

  // biome-ignore lint/correctness/useExhaustiveDependencies: new items alone change nothing
  useEffect(() => {
    if (!isStale) return;
    setIndices(items.map(getIndex).filter((index): index is Index => index !== null));
    setIsStale(false);
  }, [isStale]);

  const updateStickyHeaders = useCallback(() => {
    setIndices([]);
    setIsStale(true);
  }, []);
  return { stickyHeaderIndices, updateStickyHeaders };
}
