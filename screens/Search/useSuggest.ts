import { keepPreviousData } from '@tanstack/react-query';
import { suggestedProductToMobileSearch } from 'core-analytics';
import { gqlClient, useBestSellingQuery, useSuggestQuery } from 'core-api';
import { useDebounce } from 'core-hooks';
import { useState } from 'react';

import { createPopular, createSuggestions } from './suggestions';

const FRESH = { gcTime: 0, staleTime: 0 };

/** What fits the typed text, or what sells well while there is none. */
export function useSuggest() {
  const [searchValue, onSearch] = useState('');
  const query = useDebounce(searchValue);
  const isTyped = query !== '';
  const suggested = useSuggestQuery(
    gqlClient,
    { query },
    { ...FRESH, enabled: isTyped, onSuccess: suggestedProductToMobileSearch(query) },
  );
  const popular = useBestSellingQuery(
    gqlClient,
    { boost: true, count: 5 },
    { ...FRESH, enabled: !isTyped, placeholderData: keepPreviousData },
  );
  // The other question is not on screen: its failure tells nothing here.
  const shown = isTyped ? suggested : popular;
  return {
    searchValue,
    onSearch,
    data: isTyped ? createSuggestions(suggested.data) : createPopular(popular.data),
    error: shown.data ? null : shown.error,
    isLoading: suggested.isFetching,
    isFound: isTyped && suggested.isSuccess,
    refetch: () => void shown.refetch(),
  };
}
