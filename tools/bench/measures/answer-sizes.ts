import type { Measure } from '../measure';
import { LISTING } from '../pieces';

const SIZES = '[data-testid^="size-picker-"]:not([aria-disabled="true"])';

export default {
  name: 'Answer about a product’s sizes to sizes that can be pressed',
  at: 'product',
  unit: 'ms',
  async take({ open, page, see }) {
    await open(LISTING.path, LISTING.open);
    await page.waitForTimeout(1000);
    const [answer, shown] = await Promise.all([
      page.waitForResponse((response) => Boolean(response.request().postData()?.includes('query availability'))),
      see(SIZES),
      page.getByTestId(LISTING.card).locator('visible=true').first().tap(),
    ]);
    await answer.finished();
    const { startTime, responseEnd } = answer.request().timing();
    return (await page.evaluate(() => performance.timeOrigin)) + shown - (startTime + responseEnd);
  },
  aim: () => 200,
} satisfies Measure;
