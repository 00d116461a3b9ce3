import { useFocusEffect } from '@react-navigation/native';
import { gqlClient, showError, useGiftVouchersQuery, useInfiniteGiftGuideQuery } from 'core-api';
import { useNextPage, useParams } from 'core-hooks';
import { type GiftGuideFilter, useGiftGuideStore } from 'core-stores';
import { useCallback } from 'react';

import { createGiftGuideItems } from './giftGuideItems';

const NONE: GiftGuideFilter[] = [];

/**
 * The confirmed choice. What was chosen for another event counts for that one alone, from the first request on. The guide
 * of another event can have been opened above this one, and the end of a session clears the store: the guide in sight takes
 * it back.
 */
function useSelectedFilters(eventName: string) {
  const openedEvent = useGiftGuideStore.use.eventName();
  useFocusEffect(
    useCallback(() => {
      if (openedEvent !== eventName) useGiftGuideStore.getState().openEvent(eventName);
    }, [openedEvent, eventName]),
  );
  return useGiftGuideStore((state) => (state.eventName === eventName ? state.selectedFilters : NONE));
}

export function useGiftGuide() {
  const { eventName = '' } = useParams('TrovanaGiftGuide');
  const selectedFilters = useSelectedFilters(eventName);
  const isReloading = useGiftGuideStore.use.isLoading();
  const { setIsLoading } = useGiftGuideStore.getState();

  const guide = useInfiniteGiftGuideQuery(
    gqlClient,
    { input: { eventName, page: 1, selectedFilters } },
    {
      enabled: eventName !== '',
      gcTime: 0,
      staleTime: 0,
      // The old gifts stay until the new ones are there.
      placeholderData: (last) => last,
      getNextPageParam: ({ giftGuide }) => {
        const page = giftGuide?.listing?.nextPage;
        return page ? { input: { eventName, page, selectedFilters } } : undefined;
      },
      onSuccess: () => setIsLoading(false),
      onError: (error) => {
        setIsLoading(false);
        showError(error);
      },
    },
  );
  const loadNextPage = useNextPage(guide);
  const vouchers = useGiftVouchersQuery(gqlClient, undefined, { select: ({ giftVouchers }) => giftVouchers });

  const pages = guide.data?.pages ?? [];
  const first = pages[0]?.giftGuide;
  const groups = first?.listing?.filter?.groups ?? [];
  return {
    event: first?.event,
    title: first?.event?.title,
    listingTitle: first?.listing?.title,
    ctaButton: first?.listing?.filter?.ctaButton,
    groupsPrioritized: groups.filter(({ prioritized }) => prioritized),
    groupsNotPrioritized: groups.filter(({ prioritized }) => !prioritized),
    giftGuideItems: createGiftGuideItems({
      pages,
      vouchers: vouchers.data,
      hasNextPage: guide.hasNextPage && !guide.isFetchNextPageError,
      // A second attempt at a choice that failed has the last choice's gifts, too.
      isReloading: isReloading || guide.isPlaceholderData,
    }),
    error: guide.data ? null : guide.error,
    query: guide,
    isMissing: pages.length > 0 && !first,
    isFetching: guide.isFetching,
    refetch: guide.refetch,
    fetchNextPage: () => {
      if (!guide.isFetchNextPageError) void loadNextPage();
    },
    isLoading: guide.isPending,
  };
}
