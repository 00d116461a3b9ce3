/*
 * Draws three placeholder cards with the width and gap of the real ones: a picture, a title line
 * and a shorter line. Together they are wider than the screen, so the row cuts off the rest.
 */
import { Box } from '../../atoms/Box';
import { Row } from '../../atoms/Row';
import { Skeleton } from '../../atoms/Skeleton';
import { CARD_GAP, CARD_WIDTH, PRODUCT_CARD_IMAGE_HEIGHT } from './sizes';

const CARDS = ['first', 'second', 'third'];

export const ProductsSliderSkeleton = () => (
  <Row pl="s16" overflow="hidden">
    {CARDS.map((card) => (
      <Box key={card} w={CARD_WIDTH} mr={CARD_GAP}>
        <Skeleton>
          <Box wide aspectRatio={1} maxH={PRODUCT_CARD_IMAGE_HEIGHT} borderRadius="r8" />
        </Skeleton>
        <Box pt="s10" pr="s16" pb="s6">
          <Skeleton>
            <Box wide h="s20" />
          </Skeleton>
        </Box>
        <Skeleton>
          <Box w="40%" h="s11" />
        </Skeleton>
      </Box>
    ))}
  </Row>
);
