import { Box } from '../../atoms/Box';
import { LottieBox } from '../../atoms/LottieBox';

/** Fills the screen behind its content, for ever in slow motion. */
export const FloatingDrawing = ({ source }: { source: object }) => (
  <Box absolute inset={0} pointerEvents="none" style={{ transform: [{ scale: 1.02 }] }}>
    <LottieBox source={source} speed={0.7} resizeMode="contain" />
  </Box>
);
