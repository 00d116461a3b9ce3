import { Box } from '../../atoms/Box';
import { Row } from '../../atoms/Row';
import { Skeleton } from '../../atoms/Skeleton';

export const CardReviewSkeleton = () => (
  <Box wide>
    <Row wide justify="space-between" pb="s8">
      <Skeleton w="15%" h="s18" />
      <Skeleton w="20%" h="s18" />
    </Row>
    <Skeleton w={68} h="s10" />
    <Box h="s20" />
    <Skeleton w="60%" h="s10" />
  </Box>
);
