import { Box, CopyButton } from 'core-ui';
import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';

/** No phone blurs well enough to hide a code that is drawn, so none is. */
const NO_CODE = '••••••••';

/** Looks like a code to copy. It can't be pressed, and readers of the screen pass over it. */
export const HiddenCode = () => (
  <Box pointerEvents="none" aria-hidden importantForAccessibility="no-hide-descendants" accessibilityElementsHidden>
    <CopyButton code={NO_CODE} />
    <BlurView tint="light" intensity={16} style={StyleSheet.absoluteFill} />
  </Box>
);
