import { gqlClient, useProductRatingQuery } from 'core-api';
import { readRatings, readReviews } from 'screens/Reviews/readRatings';

/** What the product's screen shows of its reviews. */
export function useReviews(productId?: string) {
  const { data } = useProductRatingQuery(gqlClient, { productId: productId ?? '', perPage: 3 });
  return { ...readRatings(data), reviews: readReviews(data) };
}
