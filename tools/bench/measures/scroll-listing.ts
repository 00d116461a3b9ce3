import type { Measure } from '../measure';
import { CARD } from '../pieces';
import { loadPages, loseFrames } from '../scroll';

export default {
  name: 'Frames lost while a listing scrolls',
  at: 'listing',
  unit: '%',
  async take(visit) {
    await visit.open('/category/6000/Home', CARD);
    await loadPages(visit, 4);
    return loseFrames(visit);
  },
  async takeBare(visit) {
    await visit.open('/cards', '[data-testid="bare-card-0"]');
    return loseFrames(visit);
  },
  aim: () => 1,
} satisfies Measure;
