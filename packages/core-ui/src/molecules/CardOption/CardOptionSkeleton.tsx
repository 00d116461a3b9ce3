/*
 * Stands in for a choice row, repeating its padding, radio, logo, texts and price so that little
 * moves when the real row takes its place.
 */
import { Box } from '../../atoms/Box';
import { Row } from '../../atoms/Row';
import { Skeleton } from '../../atoms/Skeleton';
import { Text } from '../../atoms/Text';

interface Props {
  showRadio?: boolean;
  showDescription?: boolean;
}

/**
 * The blank text gives the placeholder the height of a real 2xs line.
 */
const Line = () => (
  <Skeleton>
    <Box>
      <Text fontSize="2xs"> </Text>
    </Box>
  </Skeleton>
);

export const CardOptionSkeleton = ({ showRadio = true, showDescription = true }: Props) => (
  <Row py="s20" px="s16">
    {showRadio && (
      <Skeleton>
        <Box w="s22" h="s22" borderRadius="r50" />
      </Skeleton>
    )}
    <Box ml={showRadio ? 's20' : 's0'}>
      <Skeleton>
        <Box w="s30" h="s22" />
      </Skeleton>
    </Box>
    <Box flex={1} pl="s20" justify="center">
      <Box w="60%">
        <Line />
      </Box>
      {showDescription && (
        <Box w="40%" pt="s4">
          <Line />
        </Box>
      )}
    </Box>
    <Skeleton>
      <Box w="s30" h="s18" />
    </Skeleton>
  </Row>
);
