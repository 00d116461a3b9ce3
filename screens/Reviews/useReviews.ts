import { gqlClient, useInfiniteProductRatingQuery } from 'core-api';

import { readRatings, readReviews } from './readRatings';

/** All reviews of a product, ten at a time. */
export function useReviews(productId: string) {
  const query = useInfiniteProductRatingQuery(
    gqlClient,
    { page: 1, perPage: 10, productId },
    {
      getNextPageParam: ({ reviews }) => {
        const page = reviews?.productRating?.nextPage;
        return page ? { page } : undefined;
      },
    },
  );
  const pages = query.data?.pages;
  return { ...readRatings(pages?.[0]), query, reviews: pages?.flatMap(readReviews) ?? [] };
}
