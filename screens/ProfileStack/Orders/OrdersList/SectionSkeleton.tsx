import { Box, Skeleton } from 'core-ui';

export const SectionSkeleton = () => (
  <>
    <Box px="s16" pt="s28" pb="s8">
      <Skeleton wide h={22.3} />
    </Box>
    <Skeleton wide h={207} />
  </>
);
