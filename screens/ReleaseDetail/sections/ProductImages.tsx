import { Box, Row } from 'core-ui';
import { splitArray } from 'core-utils';

import { ProductImage, type ProductImageProps } from './ProductImage';

/** The page shows the first two by themselves. */
const FIRST = 2;

interface Props extends Pick<ProductImageProps, 'releaseId' | 'title'> {
  images: string[];
}

/** Two beside each other, one below them, and so on. One that is left over is large. */
export const ProductImages = ({ images, ...release }: Props) => (
  <Box gap="s4">
    {splitArray(images.slice(FIRST), 3).map((group, place) => {
      const start = FIRST + 3 * place;
      const [first, second, third] = group;
      const tile = { ...release, pressable: 'scale' } as const;
      if (!second) return <ProductImage key={start} uri={first} index={start} {...tile} />;
      return (
        <Box key={start} gap="s4">
          <Row wide gap="s4">
            <Box flex={1}>
              <ProductImage uri={first} size="small" index={start} {...tile} />
            </Box>
            <Box flex={1}>
              <ProductImage uri={second} size="small" index={start + 1} {...tile} />
            </Box>
          </Row>
          {third && <ProductImage uri={third} index={start + 2} {...tile} />}
        </Box>
      );
    })}
  </Box>
);
