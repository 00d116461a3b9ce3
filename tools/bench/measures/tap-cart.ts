import type { Measure } from '../measure';
import { fillCart, MORE, OPEN_HOME } from '../pieces';

export default {
  name: 'Tap on the cart’s tab to its lines',
  unit: 'ms',
  async take(visit) {
    await fillCart(visit);
    await visit.open('/', OPEN_HOME);
    await visit.page.waitForTimeout(1000);
    return visit.tap('tab-cart-ID', MORE);
  },
  aim: () => 200,
} satisfies Measure;
