import type { StackName } from 'core-navigation';
import { Box, LastSeenProducts, type ProductSliderItem } from 'core-ui';

interface Props {
  data: ProductSliderItem[];
  stack: StackName;
}

export const SeenProducts = ({ data, stack }: Props) =>
  data.length > 0 ? (
    <Box wide>
      <LastSeenProducts data={data} stack={stack} />
    </Box>
  ) : null;
