import type { Measure } from '../measure';
import { fillCart, MORE } from '../pieces';

export default {
  name: 'Press on the cart’s button to the checkout’s first step',
  at: 'checkout',
  unit: 'ms',
  async take(visit) {
    await fillCart(visit);
    await visit.open('/cart', MORE);
    await visit.page.waitForTimeout(1000);
    return visit.tap('continue-delivery-ID', '[data-testid="order-search-input-ID"]');
  },
  aim: () => 200,
} satisfies Measure;
