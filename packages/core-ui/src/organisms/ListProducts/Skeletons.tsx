import { Box } from '../../atoms/Box';
import { Center } from '../../atoms/Center';
import { Row } from '../../atoms/Row';
import { Skeleton } from '../../atoms/Skeleton';
import { LazyPlaceholder } from '../../molecules/LazyPlaceholder';
import { Pair } from './Pair';

export const Skeleton2XCard = () => (
  <Center wide overflow="hidden">
    <Skeleton>
      <Box wide aspectRatio={1} borderRadius="r8" />
    </Skeleton>
    <Box h="s10" />
    <Skeleton>
      <Box w="80%" h="s20" />
    </Skeleton>
    <Box h="s2" />
    <Skeleton>
      <Box w="45%" h="s16" />
    </Skeleton>
  </Center>
);

export const Skeleton2X = () => <Pair left={<Skeleton2XCard />} right={<Skeleton2XCard />} />;

/** Stands over the list until the first answer. */
export const Loading2X = ({ isLoading }: { isLoading: boolean }) => (
  <LazyPlaceholder isLoading={isLoading}>
    <Box bg="background" pt="s24">
      <Box px="s16">
        <Skeleton w="s30" h="s20" />
        <Row pt="s16" pb="s24" gap="s8">
          <Skeleton w="20%" h="s42" borderRadius="r8" />
          <Skeleton w="30%" h="s42" borderRadius="r8" />
          <Skeleton w="40%" h="s42" borderRadius="r8" />
        </Row>
      </Box>
      <Skeleton2X />
      <Skeleton2X />
    </Box>
  </LazyPlaceholder>
);
