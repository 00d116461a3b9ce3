import type { Measure } from '../measure';
import { CARD, OPEN_HOME, tapBare } from '../pieces';

export default {
  name: 'Tap on a category to its first products',
  at: 'listing',
  unit: 'ms',
  async take({ open, page, tap }) {
    await open('/', OPEN_HOME);
    await page.waitForTimeout(2000);
    return tap('category-0-ID', CARD);
  },
  takeBare: (visit) => tapBare(visit, 'cards', '[data-testid="bare-card-0"]'),
  aim: () => 200,
} satisfies Measure;
