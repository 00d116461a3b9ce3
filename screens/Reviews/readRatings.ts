import { isReview, type ProductRatingQuery } from 'core-api';
import { isValueNumber } from 'core-utils';

/** The server rates products up to 100 and reviews up to 25. Both become stars, up to 5. */
const PRODUCT_SCALE = 20;
const REVIEW_SCALE = 5;

const getRating = (answer?: ProductRatingQuery) => answer?.reviews?.productRating;

/** The reviews of one page that can be shown. */
export const readReviews = (answer?: ProductRatingQuery) =>
  getRating(answer)
    ?.reviews?.filter(isReview)
    .map((review) => ({ ...review, rating: review.rating / REVIEW_SCALE })) ?? [];

/** What all customers together say. */
export function readRatings(answer?: ProductRatingQuery) {
  const { rating, ratingDistribution, total } = getRating(answer) ?? {};
  return {
    rating: (rating ?? 0) / PRODUCT_SCALE,
    /** How many gave five stars, four, and so on. */
    ratings: ratingDistribution?.filter(isValueNumber).reverse() ?? [],
    total: total ?? 0,
  };
}
