import type { Measure } from '../measure';
import { LISTING, tapBare } from '../pieces';

export default {
  name: 'Tap on a card to the product’s picture, name and price',
  at: 'product',
  unit: 'ms',
  async take({ open, page, tap }) {
    await open(LISTING.path, LISTING.open);
    await page.waitForTimeout(1000);
    return tap(LISTING.card, '[data-testid="product-name-ID"]');
  },
  takeBare: (visit) => tapBare(visit, 'product', '[data-testid="bare-detail"]'),
  aim: () => 200,
} satisfies Measure;
