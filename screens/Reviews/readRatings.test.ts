import { readRatings, readReviews } from './readRatings';

const review = { id: '1', name: 'Mia', date: '2026-01-05', rating: 20, text: null, translatable: null };
const answer = {
  reviews: {
    productRating: {
      rating: 87,
      ratingDistribution: [1, 0, 2, 5, 9],
      total: 17,
      nextPage: 2,
      reviews: [review, { ...review, name: null }],
    },
  },
};

it('turns the server’s scales into stars, the most stars first', () => {
  expect(readRatings(answer)).toEqual({ rating: 4.35, ratings: [9, 5, 2, 0, 1], total: 17 });
  expect(readReviews(answer)).toEqual([{ ...review, rating: 4 }]);
  expect(readRatings({ reviews: null })).toEqual({ rating: 0, ratings: [], total: 0 });
});
