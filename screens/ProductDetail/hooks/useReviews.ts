import { gqlClient, isReview, useProductRatingQuery } from 'core-api';
import { isValueNumber } from 'core-utils';

/** The server rates products up to 100 and reviews up to 25. Both become stars, up to 5. */
const PRODUCT_SCALE = 20;
const REVIEW_SCALE = 5;

/** What the product's screen shows of its reviews. */
export function useReviews(productId?: string) {
  const { data } = useProductRatingQuery(gqlClient, { productId: productId ?? '', perPage: 3 });
  const answer = data?.reviews?.productRating;
  return {
    rating: (answer?.rating ?? 0) / PRODUCT_SCALE,
    /** How many gave five stars, four, and so on. */
    ratings: answer?.ratingDistribution?.filter(isValueNumber).reverse() ?? [],
    reviews:
      answer?.reviews?.filter(isReview).map((review) => ({ ...review, rating: review.rating / REVIEW_SCALE })) ?? [],
    total: answer?.total,
  };
}
