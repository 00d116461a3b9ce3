import { Box, Banner as Card } from 'core-ui';

import type { HomeBannerItem } from '../sectionBuilder';

export const Banner = ({ data }: { data: HomeBannerItem }) => (
  <Box pt="s36">
    <Card {...data} creativeSlot={data.index} />
  </Box>
);
