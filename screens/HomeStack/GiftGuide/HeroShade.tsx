import MaskedView from '@react-native-masked-view/masked-view';
import { Device } from 'core-theme';
import { Box, Gradient } from 'core-ui';
import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';

/** Eased, so that nobody sees where it begins. */
const COLORS = ['rgba(0,0,0,0)', 'rgba(0,0,0,0.08)', 'rgba(0,0,0,0.3)', 'rgba(0,0,0,0.7)', 'rgba(0,0,0,1)'] as const;

/** Keeps the texts apart from the picture. Android has no cheap blur. */
export const HeroShade = () => (
  <Box absolute inset={0} pointerEvents="none">
    {Device.isApple ? (
      <MaskedView maskElement={<Gradient colors={COLORS} />} style={StyleSheet.absoluteFill}>
        <BlurView intensity={60} tint="dark" style={StyleSheet.absoluteFill} />
      </MaskedView>
    ) : (
      <Gradient colors={COLORS} />
    )}
  </Box>
);
