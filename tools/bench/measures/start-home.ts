import type { Measure } from '../measure';
import { HOME } from '../pieces';

export default {
  name: 'Start to the home page, behind the cover',
  at: 'start',
  unit: 'ms',
  take: ({ open }) => open('/', HOME),
  takeBare: ({ open }) => open('/', '[data-testid="bare"]'),
  aim: (bare) => 1.8 * bare,
} satisfies Measure;
