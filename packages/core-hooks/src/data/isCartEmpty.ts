import { gqlClient, isEmptyCartError, useCartQuery } from 'core-api';

/** Asks the shop. A cart that can't be asked about counts as filled. */
export async function isCartEmpty() {
  try {
    const { cart } = await useCartQuery.fetcher(gqlClient)();
    return !cart?.items?.length;
  } catch (error) {
    return isEmptyCartError(error);
  }
}
