import { SLIDE_HEIGHT } from 'core-hooks';
import { Box, Row, Skeleton } from 'core-ui';

const ROWS = ['first', 'second', 'third'];

/** In the places of the title and the first rows of categories. */
export const CategoriesSkeleton = () => (
  <Box pt="s36" px="s16">
    <Skeleton>
      <Box w="60%" h="s24" borderRadius="r4" />
    </Skeleton>
    <Box pt="s20" gap="s8">
      {ROWS.map((row) => (
        <Row key={row} gap="s8">
          <Skeleton>
            <Box flex={1} h="s47" borderRadius="r8" />
          </Skeleton>
          <Skeleton>
            <Box flex={1} h="s47" borderRadius="r8" />
          </Skeleton>
        </Row>
      ))}
    </Box>
  </Box>
);

export const HomeSkeleton = () => (
  <Box>
    <Skeleton>
      <Box wide h={SLIDE_HEIGHT} />
    </Skeleton>
    <CategoriesSkeleton />
  </Box>
);
