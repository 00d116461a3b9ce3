/*
 * Draws one placeholder for each expected colour, or five when the count is zero.
 */
import { Row } from 'core-ui';

import { Bar } from './Bar';

export const ColorVariationsSkeleton = ({ count }: { count: number }) => (
  <Row wrap="wrap">
    {Array.from({ length: count > 0 ? count : 5 }, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
      <Bar key={index} w="s52" h="s52" mr="s10" mb="s10" />
    ))}
  </Row>
);
