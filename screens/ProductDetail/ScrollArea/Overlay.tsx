import { spacing } from 'core-theme';
import { Box, SUBHEADING_HEIGHT } from 'core-ui';

import { PRODUCT_IMAGE_HEIGHT } from '../sizes';

interface Props {
  isSoldOut: boolean;
  isError: boolean;
  isFetching: boolean;
}

/** Pales the picture of a product that can't be had: sold out, not loaded, or about to go. */
export const Overlay = ({ isSoldOut, isError, isFetching }: Props) =>
  isSoldOut || isError || isFetching ? (
    <Box
      absolute
      left={0}
      right={0}
      bottom={SUBHEADING_HEIGHT + spacing.s1}
      h={PRODUCT_IMAGE_HEIGHT}
      bg="backgroundLight:o50"
      pointerEvents="none"
    />
  ) : null;
