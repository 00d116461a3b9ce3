import type { Measure } from '../measure';
import { OPEN_HOME } from '../pieces';
import { loseFrames } from '../scroll';

export default {
  name: 'Frames lost while the home page scrolls',
  at: 'home',
  unit: '%',
  async take(visit) {
    await visit.open('/', OPEN_HOME);
    return loseFrames(visit);
  },
  async takeBare(visit) {
    await visit.open('/list', '[data-testid="bare"]');
    return loseFrames(visit);
  },
  aim: () => 1,
} satisfies Measure;
