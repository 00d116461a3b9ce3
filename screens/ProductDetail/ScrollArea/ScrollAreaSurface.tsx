import { Box } from 'core-ui';
import type { ReactNode } from 'react';

interface Props {
  isLoading: boolean;
  children: ReactNode;
}

/** The sheet that carries everything below the picture. */
export const ScrollAreaSurface = ({ isLoading, children }: Props) => (
  <Box
    flexGrow={1}
    zIndex="z10"
    bg="surface.light"
    borderTopWidth="s1"
    borderTopColor={isLoading ? 'skeleton.background' : 'primary.base'}
  >
    {children}
  </Box>
);
