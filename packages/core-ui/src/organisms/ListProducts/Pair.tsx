import type { ReactNode } from 'react';

import { Box } from '../../atoms/Box';
import { Row } from '../../atoms/Row';
import { HALF_WIDTH, SPACING_BOTTOM, SPACING_HORIZONTAL, SPACING_MIDDLE } from './sizes';

/** Two products beside each other, or what stands in for them. */
export const Pair = ({ left, right }: { left: ReactNode; right?: ReactNode }) => (
  <Row pb={SPACING_BOTTOM}>
    <Box w={HALF_WIDTH} flexShrink={1} pl={SPACING_HORIZONTAL}>
      {left}
    </Box>
    <Box w={SPACING_MIDDLE} />
    <Box w={HALF_WIDTH} flexShrink={1} pr={SPACING_HORIZONTAL}>
      {right}
    </Box>
  </Row>
);
