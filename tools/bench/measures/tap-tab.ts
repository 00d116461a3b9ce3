import type { Measure } from '../measure';
import { OPEN_HOME, tapBare } from '../pieces';

export default {
  name: 'Tap on a tab to its screen',
  at: 'home',
  unit: 'ms',
  async take({ open, page, tap }) {
    await open('/', OPEN_HOME);
    const times: number[] = [];
    for (const tab of ['shopping', 'wishlist', 'cart', 'profile', 'home']) {
      await page.waitForTimeout(500);
      times.push(await tap(`tab-${tab}-ID`, `[data-testid="tab-${tab}-ID"][aria-selected="true"]`));
    }
    return times;
  },
  takeBare: (visit) => tapBare(visit, 'tab', '[data-testid="bare-card-0"]'),
  aim: () => 200,
} satisfies Measure;
