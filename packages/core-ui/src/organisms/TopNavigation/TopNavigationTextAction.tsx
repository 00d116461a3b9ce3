import { Device } from 'core-theme';
import type { ReactNode } from 'react';

import { Box } from '../../atoms/Box';
import { PressableOpacity } from '../../atoms/PressableOpacity';
import { Text } from '../../atoms/Text';

interface Props {
  children: ReactNode;
  onPress?: () => void;
  testID?: string;
}

export const TopNavigationTextAction = ({ children, onPress, testID }: Props) => (
  <PressableOpacity onPress={onPress} hitSlop={13} testID={Device.selectOnlyIOS(testID)}>
    <Box pr="s16">
      <Text mt="s0" mb="s0" testID={Device.selectOnlyAndroid(testID)}>
        {children}
      </Text>
    </Box>
  </PressableOpacity>
);
