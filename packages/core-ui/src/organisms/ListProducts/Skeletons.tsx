import { Device } from 'core-theme';

import { Box } from '../../atoms/Box';
import { Center } from '../../atoms/Center';
import { Row } from '../../atoms/Row';
import { Skeleton } from '../../atoms/Skeleton';
import { LazyActivityIndicator } from '../../molecules/LazyActivityIndicator';
import { LazySkeleton } from '../../molecules/LazySkeleton';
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

const ListingSkeleton = () => (
  <Box bg="background" pt="s24">
    <Box px="s16">
      <Box w="30%">
        <Skeleton>
          <Box w="s30" h="s20" />
        </Skeleton>
      </Box>
      <Row pt="s16" pb="s24" gap="s8">
        {(['20%', '30%', '40%'] as const).map((width) => (
          <Skeleton key={width}>
            <Box w={width} h="s42" borderRadius="r8" />
          </Skeleton>
        ))}
      </Row>
    </Box>
    <Skeleton2X />
    <Skeleton2X />
  </Box>
);

/** Stands over the list until the first answer. */
export const Loading2X = ({ isLoading }: { isLoading: boolean }) =>
  Device.isApple ? (
    <LazySkeleton isLoading={isLoading}>
      <ListingSkeleton />
    </LazySkeleton>
  ) : (
    <LazyActivityIndicator isLoading={isLoading} />
  );
