import { useTopNavigationHeight } from 'core-hooks';
import { Box, FadeLoading, ProductsSlider, Row, Skeleton } from 'core-ui';

import { HEADER_HEIGHT } from './sizes';

const THREE = ['1', '2', '3'];

const SkeletonFilterHorizontalList = () => (
  <Box gap="s16">
    <Skeleton w="60%" h={24} />
    <Row gap="s16">
      {THREE.map((chip) => (
        <Skeleton key={chip} w="30%" h={40} />
      ))}
    </Row>
  </Box>
);

export function GiftGuideSkeleton({ isLoading }: { isLoading: boolean }) {
  const { height } = useTopNavigationHeight();
  return (
    <FadeLoading isLoading={isLoading}>
      <Skeleton wide h={height + HEADER_HEIGHT} />
      <Box py="s36" px="s16" gap="s24">
        {THREE.map((group) => (
          <SkeletonFilterHorizontalList key={group} />
        ))}
      </Box>
    </FadeLoading>
  );
}

export const GiftGuideProductsSkeleton = () => (
  <Box bg="background" pb="s36" gap="s20">
    <Box px="s16">
      <Skeleton w="40%" h={24} />
    </Box>
    <Box minH={200} pl="s16">
      <ProductsSlider.Skeleton />
    </Box>
  </Box>
);
