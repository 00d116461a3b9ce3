import { Device } from 'core-theme';
import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';

import { Box } from '../Box';

/** Hides what lies below. Android has no cheap blur, so there the layer is opaque. */
export const FullScreenBlur = () => (
  <Box absolute inset={0} zIndex="z1" bg={Device.isAndroid ? 'background' : undefined}>
    {Device.isApple && <BlurView intensity={77} style={StyleSheet.absoluteFill} />}
  </Box>
);
