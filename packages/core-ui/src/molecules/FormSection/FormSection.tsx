import type { ReactNode } from 'react';

import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';

interface Props {
  title: string;
  children?: ReactNode;
}

export const FormSection = ({ title, children }: Props) => (
  <Box px="s16" pt="s16">
    <Text fontSize="md" fontWeight="bold" accessibilityRole="header">
      {title}
    </Text>
    <Box pt="s18" gap="s16">
      {children}
    </Box>
  </Box>
);
