import { useFocusEffect } from '@react-navigation/native';
import { useUnmount } from 'core-hooks';
import type { StackName } from 'core-navigation';
import { claimFilters, type ListingSubject, leaveFilters, toFiltersStack, useFiltersStore } from 'core-stores';
import { useCallback } from 'react';

/** The filters of a tab stack end with any listing that shows them. For the listing's screen to call. */
export function useFiltersOfStack(stack: StackName, listing: ListingSubject) {
  const { dispatch } = useFiltersStore.getState()[toFiltersStack(stack)];
  useFocusEffect(useCallback(() => claimFilters(dispatch), [dispatch]));
  useUnmount(() => leaveFilters(dispatch, listing));
}
