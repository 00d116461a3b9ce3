import { Box, SectionTitle } from 'core-ui';
import type { ComponentProps, ReactNode } from 'react';

interface Props extends ComponentProps<typeof SectionTitle> {
  children: ReactNode;
}

/** A part of the page under its heading. What is in it reaches both edges of the screen. */
export const Section = ({ children, ...title }: Props) => (
  <Box wide pt="s36">
    <Box px="s16" pb="s20">
      <SectionTitle {...title} />
    </Box>
    {children}
  </Box>
);
