import type { ReviewDataFragment } from 'core-api';

import type { Context } from '../context';
import { findProduct, products } from '../data/catalogue';
import { LANGUAGES, textIn } from '../data/text';
import type { Review } from '../data/types';
import { pageOf } from '../listing/listing';
import type { Resolvers } from './index';

const STARS = [1, 2, 3, 4, 5];

/** A review counts up to 25, the average of all of them up to 100. */
const fromStars = (stars: number) => stars * 5;
const fromAverage = (stars: number) => Math.round(stars * 20);

const reviewRecord = ({ shop }: Context, { id, name, date, rating, language, text }: Review): ReviewDataFragment => ({
  id,
  name,
  date,
  rating: fromStars(rating),
  text: text && textIn(language, text),
  translatable: text !== null && language !== shop.language,
});

const findReview = (id: string) => products.flatMap(({ reviews }) => reviews).find((review) => review.id === id);

/** The app names the texts of its shop: "at" reads German, "en-uk" English. */
function languageOf(code: string) {
  const language = code === 'at' ? 'de' : (code.split('-')[0] ?? '');
  return LANGUAGES.find((known) => known === language) ?? 'en';
}

export const reviews: Resolvers = {
  Query: { reviews: () => ({}) },
  Reviews: {
    productRating: (
      _,
      { productId, page, perPage }: { productId: string; page?: number | null; perPage?: number | null },
      context,
    ) => {
      const all = findProduct(productId)?.reviews ?? [];
      const { items, nextPage } = pageOf(all, page, Math.max(1, perPage ?? 10));
      return {
        reviews: items.map((review) => reviewRecord(context, review)),
        total: all.length,
        rating: all.length > 0 ? fromAverage(all.reduce((sum, { rating }) => sum + rating, 0) / all.length) : 0,
        ratingDistribution: STARS.map((stars) => all.filter(({ rating }) => rating === stars).length),
        nextPage,
      };
    },
    translate: (_, { reviewId, language }: { reviewId: string; language: string }) => {
      const review = findReview(reviewId);
      if (!review?.text) return null;
      return { original: textIn(review.language, review.text), translation: textIn(languageOf(language), review.text) };
    },
  },
};
