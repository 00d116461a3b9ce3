import type { useReviews } from '../hooks/useReviews';

export const Ratings = (_: ReturnType<typeof useReviews>) => null;
