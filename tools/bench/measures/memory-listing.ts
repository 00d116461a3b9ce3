import type { Measure } from '../measure';
import { CARD } from '../pieces';
import { loadPages } from '../scroll';
import type { Visit } from '../visit';

/** What the app holds once nothing is left to be thrown away. */
async function weigh({ page, session }: Visit) {
  await page.waitForTimeout(1000);
  await session.send('HeapProfiler.collectGarbage');
  return (await session.send('Runtime.getHeapUsage')).usedSize;
}

export default {
  name: 'Memory after 17 pages of products to 2',
  at: 'listing',
  unit: '%',
  async take(visit) {
    await visit.open('/category/6000/Home', CARD);
    await loadPages(visit, 2);
    const before = await weigh(visit);
    await loadPages(visit, 17);
    return (100 * (await weigh(visit))) / before;
  },
  aim: () => 130,
} satisfies Measure;
