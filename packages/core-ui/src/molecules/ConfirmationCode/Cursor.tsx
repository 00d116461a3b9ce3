/*
 * Draws a thin bar that blinks without end, its opacity running from 0 to 1 and back again.
 */
import { duration } from 'core-theme';

import { ABox } from '../../atoms/Box';

const blink = { from: { opacity: 0 }, to: { opacity: 1 } };

export const Cursor = () => (
  <ABox
    w="s2"
    h="s24"
    bg="primary.base"
    style={{
      animationName: blink,
      animationDuration: duration.d800,
      animationDirection: 'alternate',
      animationIterationCount: 'infinite',
    }}
  />
);
