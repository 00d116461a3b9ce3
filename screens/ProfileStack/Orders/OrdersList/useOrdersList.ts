import { gqlClient, useInfiniteOrdersListingQuery } from 'core-api';
import { useMemo } from 'react';

import { createOrderRows, SectionType } from './orderRows';

const HEADINGS: string[] = [SectionType.SectionTitle, SectionType.SectionTitleLast];

export function useOrdersList() {
  const { data: answer, ...query } = useInfiniteOrdersListingQuery(
    gqlClient,
    { page: 1 },
    {
      gcTime: 0,
      staleTime: 0,
      getNextPageParam: ({ orders }) => {
        const page = orders?.listing?.nextPage;
        return page ? { page } : undefined;
      },
    },
  );
  // An order without a state is reported once an answer, not at every drawing.
  const data = useMemo(() => createOrderRows(answer?.pages ?? []), [answer]);
  const stickyHeaderIndices = data.flatMap(({ type }, index) => (HEADINGS.includes(type) ? index : []));
  return { ...query, data, stickyHeaderIndices };
}
