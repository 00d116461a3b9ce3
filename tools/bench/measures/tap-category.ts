import type { Measure } from '../measure';
import { CARD, OPEN_HOME } from '../pieces';

export default {
  name: 'Tap on a category to its first products',
  unit: 'ms',
  async take({ open, page, tap }) {
    await open('/', OPEN_HOME);
    await page.waitForTimeout(2000);
    return tap('category-0-ID', CARD);
  },
  aim: () => 200,
} satisfies Measure;
