import { Box, LazyPaginator } from 'core-ui';
import type { SharedValue } from 'react-native-reanimated';

interface Props {
  /** The carousel's scroll offset. */
  translateX: SharedValue<number>;
  length: number;
}

export const ImagesPaginator = ({ translateX, length }: Props) =>
  length > 1 ? (
    <Box absolute wide bottom="s14" px="s14" pointerEvents="none">
      <LazyPaginator length={length} scrollX={translateX} />
    </Box>
  ) : null;
