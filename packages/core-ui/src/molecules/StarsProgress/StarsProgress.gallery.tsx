/*
 * Shows star ratings from empty to full, with partial ones between, in both sizes.
 */
import { Box } from '../../atoms/Box';
import { StarsProgress } from './StarsProgress';

export default () => (
  <Box gap="s8">
    {[0, 0.25, 3.5, 4.35, 5].map((rating) => (
      <StarsProgress key={rating} rating={rating} size="medium" />
    ))}
    <StarsProgress rating={4} />
  </Box>
);
