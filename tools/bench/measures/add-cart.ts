import type { Measure } from '../measure';
import { fillCart, MORE, tapBare } from '../pieces';

/** One frame of a phone's display. */
const FRAME = 17;

export default {
  name: 'Press on “+” in the cart to the new number',
  at: 'cart',
  unit: 'ms',
  async take(visit) {
    await fillCart(visit);
    await visit.open('/cart', MORE);
    await visit.page.waitForTimeout(1000);
    const button = visit.page.locator(`button:has(${MORE})`).first();
    // The button says the number that it leads to.
    const label = await button.getAttribute('aria-label');
    const next = label?.replace(/\d+$/, (count) => String(Number(count) + 1));
    return visit.tap('add-product-ID', `[aria-label="${next}"]`);
  },
  takeBare: (visit) => tapBare(visit, 'more', '[data-testid="bare-count-1"]'),
  aim: () => FRAME,
} satisfies Measure;
