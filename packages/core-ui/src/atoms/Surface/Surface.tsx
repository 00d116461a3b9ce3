import type { ReactNode } from 'react';

import { Box } from '../Box';

export const Surface = ({ children }: { children?: ReactNode }) => (
  <Box borderWidth="s1" borderColor="inputBorder" bg="surface.light" borderRadius="r8" overflow="hidden">
    {children}
  </Box>
);
