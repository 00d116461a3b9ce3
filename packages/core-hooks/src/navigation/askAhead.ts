import {
  prefetch,
  prefetchPages,
  useAvailabilityQuery,
  useInfiniteProductsBrandQuery,
  useInfiniteProductsListingQuery,
  useProductDetailQuery,
} from 'core-api';
import type { StackName } from 'core-navigation';

import { createBrandRequest, createCategoryRequest, readListingChoice } from '../data/listingRequest';

/** The screen drops the answers itself. */
const FOR_SCREEN = { gcTime: 0 };

export function askForProduct(id: string) {
  void prefetch(useProductDetailQuery, { id }, FOR_SCREEN);
  void prefetch(useAvailabilityQuery, { id }, FOR_SCREEN);
}

export function askForCategory(categoryId: string, stack: StackName) {
  const { variables } = createCategoryRequest(categoryId, readListingChoice(stack));
  void prefetchPages(useInfiniteProductsListingQuery, variables, FOR_SCREEN);
}

export function askForBrand(brandId: string, stack: StackName) {
  const { variables } = createBrandRequest(brandId, readListingChoice(stack));
  void prefetchPages(useInfiniteProductsBrandQuery, variables, FOR_SCREEN);
}

/**
 * Opens a screen whose answers were just asked for. Building it keeps the thread busy, so the questions leave first: the
 * answers are there when the screen is.
 */
export const openAfterAsking = (open: () => void) => void setTimeout(open);
