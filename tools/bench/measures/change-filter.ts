import type { Measure } from '../measure';
import { CARD, LISTING } from '../pieces';

const FILTER = 'filter-features-ID';

export default {
  name: 'Back from a changed filter to its products',
  at: 'listing',
  unit: 'ms',
  async take({ open, page, tap }) {
    await open(LISTING.path, LISTING.open);
    await tap('filter-button-ID', `[data-testid="${FILTER}"]`);
    await page.evaluate((card) => {
      for (const old of document.querySelectorAll(card)) old.setAttribute('data-old', '');
    }, CARD);
    await page.getByTestId(FILTER).first().tap();
    await page.waitForTimeout(2000);
    return tap('back-ID', `${CARD}:not([data-old])`);
  },
  aim: () => 200,
} satisfies Measure;
