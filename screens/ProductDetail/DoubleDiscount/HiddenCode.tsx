import { Box, buttonSizes, Center, Text } from 'core-ui';
import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';

/** No phone blurs well enough to hide a code that is drawn, so none is. */
const NO_CODE = '••••••••••';

/** Has the looks of a code behind frosted glass. There is nothing to press, and nothing to read out. */
export const HiddenCode = () => (
  <Box pointerEvents="none" aria-hidden overflow="hidden">
    <Center
      h={buttonSizes.lg}
      px="s16"
      borderWidth="s1"
      borderColor="primary.base"
      borderRadius="r8"
      style={{ borderStyle: 'dashed' }}
    >
      <Text fontWeight="heavy" m={0}>
        {NO_CODE}
      </Text>
    </Center>
    <BlurView tint="light" intensity={16} style={StyleSheet.absoluteFill} />
  </Box>
);
