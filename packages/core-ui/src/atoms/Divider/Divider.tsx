import type { Color } from 'core-theme';

import { Box } from '../Box';

export const Divider = ({ bg = 'divider.light' }: { bg?: Color }) => <Box wide h="s1" bg={bg} />;
