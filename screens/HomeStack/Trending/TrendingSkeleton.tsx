/*
 * Draws placeholders in the outline of the trending screen while its data loads. The bar, the
 * groups and the rows keep to the measures of the real ones, such as the picture of 72 points, so
 * a change there has to be made here too, or the page jumps when the data arrives.
 */
import { ABox, Box, Divider, Row, Skeleton } from 'core-ui';
import { FadeOut } from 'react-native-reanimated';

const THREE = ['1', '2', '3'];
const FOUR = [...THREE, '4'];

const TrendingPlaceItemSkeleton = () => (
  <Row px="s16" py="s12" gap="s16" align="center">
    <Skeleton w={72} h={72} />
    <Box flex={1} gap="s8">
      <Skeleton w="70%" h={22} />
      <Skeleton w="30%" h={20} />
    </Box>
  </Row>
);

/**
 * Exported by itself for `TrendingPlace`, which shows it while a single tab loads.
 */
export const TrendingPlaceSkeleton = () => (
  <ABox exiting={FadeOut}>
    {FOUR.map((row) => (
      <Box key={row}>
        <TrendingPlaceItemSkeleton />
        <Divider />
      </Box>
    ))}
  </ABox>
);

const TabViewTabBarSkeleton = () => (
  <Row h="s64" px="s16" gap="s16" align="center" bg="primary.base">
    {THREE.map((tab) => (
      <Skeleton key={tab} w="20%" h="s36" borderRadius="r50" />
    ))}
  </Row>
);

const GroupListSkeleton = () => (
  <Row px="s16" py="s12" gap="s8">
    {THREE.map((group) => (
      <Skeleton key={group} w="25%" h="s48" />
    ))}
  </Row>
);

export const TrendingSkeleton = () => (
  <ABox flex={1} exiting={FadeOut}>
    <TabViewTabBarSkeleton />
    <GroupListSkeleton />
    <TrendingPlaceSkeleton />
  </ABox>
);
