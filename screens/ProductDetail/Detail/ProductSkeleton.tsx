import { Box, Skeleton } from 'core-ui';

export const ProductSkeleton = () => (
  <Box px="s16" pt="s20" gap="s8">
    <Skeleton w="50%" h="s26" />
    <Skeleton w="70%" h="s20" />
    <Skeleton w="30%" h="s16" />
  </Box>
);
