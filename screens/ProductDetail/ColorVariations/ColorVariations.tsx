/*
 * Puts the current product in front of its other colours and shows them as a wrapping row under a
 * header with their count. While loading without any colours it shows placeholders, and once
 * loaded without any it disappears.
 */
import type { ColorVariantsDataFragment } from 'core-api';
import { Box, Row } from 'core-ui';
import { compositionKey } from 'core-utils';

import { ColorVariation } from './ColorVariation';
import { ColorVariationsSkeleton } from './ColorVariationsSkeleton';
import { Header } from './Header';

interface Props {
  variations?: ColorVariantsDataFragment[] | null;
  isLoading: boolean;
  /** The current product leads the row. */
  selectedItemId?: string | null;
  selectedItemImage?: string;
  /** The current product's colour. */
  selectedItemName?: string | null;
}

interface Cell {
  productId: string;
  image: string;
  name?: string | null;
}

/**
 * A colour without an id can't be opened and one without a picture can't be drawn, so both are
 * dropped.
 */
const isCell = (variation: ColorVariantsDataFragment): variation is ColorVariantsDataFragment & Cell =>
  Boolean(variation.productId && variation.image);

function createCells({ variations, selectedItemId, selectedItemImage, selectedItemName }: Props): Cell[] {
  const others = variations?.filter(isCell) ?? [];
  // The current product is never shown alone: with no usable others the list stays empty. If its
  // own id or picture is missing, the others stand without it.
  if (others.length === 0 || !selectedItemId || !selectedItemImage) return others;
  // Two usable others make three cells, and the header counts three.
  return [{ productId: selectedItemId, image: selectedItemImage, name: selectedItemName }, ...others];
}

/** The product in its other colours, each a tap away. */
export function ColorVariations(props: Props) {
  const { variations, isLoading, selectedItemId } = props;
  const cells = createCells(props);
  if (cells.length === 0 && !isLoading) return null;
  return (
    <Box px="s16" pt="s20" gap="s8">
      <Header isLoading={isLoading} count={cells.length} />
      {cells.length > 0 ? (
        <Row wrap="wrap" style={{ rowGap: 10 }}>
          {cells.map(({ productId, image, name }, index) => (
            <ColorVariation
              key={compositionKey(productId, index)}
              productId={productId}
              image={image}
              name={name}
              index={index}
              isSelected={productId === selectedItemId}
            />
          ))}
        </Row>
      ) : (
        <ColorVariationsSkeleton count={variations?.length ?? 0} />
      )}
    </Box>
  );
}
