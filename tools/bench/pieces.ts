import type { Visit } from './visit';

/** Selectors that several measures wait for. */
export const HOME = '[data-testid="carousel-0-ID"]';
export const OPEN_HOME = `#root:not(:has([data-testid="splash-ID"])) ${HOME}`;

export const CARD = '[data-testid="listing-item-0-ID"]';
/** A list of products, and its first card. */
export const LISTING = {
  path: '/category/6100/Home',
  card: 'listing-item-0-ID',
  open: `#root:not(:has([data-testid="splash-ID"])) ${CARD}`,
};

/** The button for more of a product in the cart. */
export const MORE = '[data-testid="add-product-ID"]';

export async function fillCart({ open, page }: Visit) {
  await open('/product/detail/103041', `#root:not(:has([data-testid="splash-ID"])) [data-testid="size-picker-one-ID"]`);
  // The shop has few pieces, and every run takes one.
  await page.request.post(new URL('/control/reset', page.url()).href);
  await page.getByTestId('add-to-cart-ID').first().tap();
  await page.getByText('The product was added to your cart').waitFor();
}

/** A press in the bare app, until something fits the selector. */
export async function tapBare({ open, page, tap }: Visit, name: string, selector: string) {
  await open('/presses', '[data-testid="bare"]');
  await page.waitForTimeout(1000);
  return tap(`bare-${name}`, selector);
}
