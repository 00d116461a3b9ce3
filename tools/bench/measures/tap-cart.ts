import type { Measure } from '../measure';
import { fillCart, MORE, OPEN_HOME, tapBare } from '../pieces';

export default {
  name: 'Tap on the cart’s tab to its lines',
  at: 'cart',
  unit: 'ms',
  async take(visit) {
    await fillCart(visit);
    await visit.open('/', OPEN_HOME);
    await visit.page.waitForTimeout(1000);
    return visit.tap('tab-cart-ID', MORE);
  },
  takeBare: (visit) => tapBare(visit, 'tab', '[data-testid="bare-card-0"]'),
  aim: () => 200,
} satisfies Measure;
