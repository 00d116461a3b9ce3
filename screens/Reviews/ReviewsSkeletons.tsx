import { Box, CardReview, Divider } from 'core-ui';

export const ReviewsSkeletons = ({ count }: { count: number }) =>
  Array.from({ length: count }, (_, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
    <Box key={index} px="s16">
      <Box py="s16">
        <CardReview.Skeleton />
      </Box>
      <Divider />
    </Box>
  ));
