import { Box, Divider, Skeleton } from 'core-ui';

const Title = () => (
  <Box px="s16" pt="s28" pb="s8">
    <Skeleton wide h={22.3} />
  </Box>
);

export const OrdersSkeleton = () => (
  <Box>
    <Skeleton wide h={118} />
    <Divider />
    <Title />
    <Skeleton wide h={112} />
    <Divider />
    <Title />
    <Skeleton wide h={112} />
    <Divider />
    <Title />
    <Skeleton wide h={54} />
    <Divider />
    <Skeleton wide h={54} />
  </Box>
);
