/*
 * Paints a sheet's light surface, rounded at the top only; the style handed in comes last and wins
 * over the flat corners.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { Box } from '../Box';

// It stands on the screen's edge.
const flatBottom = { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 };

export const BottomSheetBackground = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Box bg="surface.light" borderRadius="rb8" overflow="hidden" style={[flatBottom, style]} />
);
