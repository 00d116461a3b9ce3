import { ActivityIndicator } from '../../atoms/ActivityIndicator';
import { Box } from '../../atoms/Box';
import { Center } from '../../atoms/Center';
import { Skeleton } from '../../atoms/Skeleton';
import { ASPECT_RATIO_ITEM, ITEM_SIZE } from './sizes';

export const OutfitCarouselSkeleton = () => (
  <Box align="center">
    <Skeleton>
      <Box wide aspectRatio={1} />
    </Skeleton>
    <Center w={ITEM_SIZE} aspectRatio={ASPECT_RATIO_ITEM}>
      <ActivityIndicator />
    </Center>
  </Box>
);
