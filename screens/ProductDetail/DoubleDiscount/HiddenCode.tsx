import { buttonSizes, Center, Text } from 'core-ui';
import { BlurView } from 'expo-blur';

/** No phone blurs well enough to hide a code that is drawn, so none is. */
const NO_CODE = '••••••••••';

/** Has the looks of a code behind frosted glass. There is nothing to press, and nothing to read out. */
export const HiddenCode = () => (
  <Center
    h={buttonSizes.lg}
    px="s16"
    borderWidth="s1"
    borderColor="primary.base"
    borderRadius="r8"
    pointerEvents="none"
    aria-hidden
    style={{ borderStyle: 'dashed' }}
  >
    <Text fontWeight="heavy" m={0}>
      {NO_CODE}
    </Text>
    {/* Clear of the frame, which would be smeared on some sides and stay sharp on others. */}
    <BlurView tint="light" intensity={16} style={{ position: 'absolute', inset: 1 }} />
  </Center>
);
