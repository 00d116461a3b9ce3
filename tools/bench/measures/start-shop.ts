import type { Measure } from '../measure';
import { OPEN_HOME } from '../pieces';

export default {
  name: 'Start to the home page, its cover gone',
  at: 'start',
  unit: 'ms',
  take: ({ open }) => open('/', OPEN_HOME),
} satisfies Measure;
