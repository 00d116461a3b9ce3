import type { StyleProp, ViewStyle } from 'react-native';

import { Box } from '../Box';

export const BottomSheetBackground = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Box bg="surface.light" borderRadius="rb8" overflow="hidden" style={style} />
);
