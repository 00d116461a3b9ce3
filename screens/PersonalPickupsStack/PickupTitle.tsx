import { Text } from 'core-ui';
import type { ReactNode } from 'react';

export const PickupTitle = ({ children }: { children: ReactNode }) => (
  <Text fontSize="xl" fontWeight="heavy" textAlign="center" textTransform="uppercase" accessibilityRole="header">
    {children}
  </Text>
);
