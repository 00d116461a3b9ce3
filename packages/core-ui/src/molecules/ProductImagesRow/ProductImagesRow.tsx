/*
 * Shows a few product pictures side by side, in equal squares that share the width of the row.
 */
import { compositionKey } from 'core-utils';

import { Box } from '../../atoms/Box';
import { Image } from '../../atoms/Image';
import { Row } from '../../atoms/Row';

/**
 * Five pictures give the first four, with no hint of the fifth.
 */
const MAX_PICTURES = 4;

interface Props {
  images: string[];
  /** The largest width of one picture. */
  size?: number;
}

/**
 * The key takes in the index, since the same picture can occur twice.
 */
export const ProductImagesRow = ({ images, size = 70 }: Props) => (
  <Row wrap="wrap" align="center" gap="s10">
    {images.slice(0, MAX_PICTURES).map((image, index) => (
      <Box key={compositionKey(image, index)} flex={1} maxW={size} aspectRatio={1} bg="backgroundLight">
        <Image source={image} recyclingKey={image} contentFit="contain" width="100%" height="100%" />
      </Box>
    ))}
  </Row>
);
