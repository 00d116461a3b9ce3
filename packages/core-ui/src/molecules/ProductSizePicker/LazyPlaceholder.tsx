import { Box } from '../../atoms/Box';
import { Link } from '../Link';

/** Stands in a tab until its sizes are drawn. */
export const LazyPlaceholder = () => (
  <Box px="s16" pt="s4">
    <Link.Skeletons length={5} />
  </Box>
);
