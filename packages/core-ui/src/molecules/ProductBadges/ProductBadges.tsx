/*
 * Stacks a product's badges as labels, and draws nothing, not even an empty box, when the list is
 * null, missing or empty.
 */
import type { BadgeDataFragment } from 'core-api';

import { Box } from '../../atoms/Box';
import { ProductLabel } from '../../atoms/ProductLabel';
import type { Space } from '../../styling/boxStyle';

interface Props {
  badges?: BadgeDataFragment[] | null;
  gap?: Space;
}

export const ProductBadges = ({ badges, gap = 's4' }: Props) =>
  badges && badges.length > 0 ? (
    <Box gap={gap}>
      {badges.map((badge, index) => (
        <ProductLabel key={badge.id ?? index} {...badge} />
      ))}
    </Box>
  ) : null;
