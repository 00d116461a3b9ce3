import { Box, CardReview, Divider } from 'core-ui';
import type { ComponentProps } from 'react';

export const ReviewsItem = (review: ComponentProps<typeof CardReview>) => (
  <Box px="s16">
    <Box py="s16">
      <CardReview {...review} limitText={false} />
    </Box>
    <Divider />
  </Box>
);
