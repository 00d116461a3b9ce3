import { Box } from '../../atoms/Box';
import { Gradient } from '../../atoms/Gradient';

const COLORS = ['rgba(241, 213, 188, 1)', 'rgba(139, 123, 108, 0.48)'] as const;

/** Tints the card of an order that is being fetched from a store. It comes first in the card, below everything. */
export const PersonalPickupGradient = ({ isActive }: { isActive: boolean }) =>
  isActive ? (
    <Box absolute inset={0} bg="primary.base" opacity={0.25} pointerEvents="none">
      <Gradient colors={COLORS} />
    </Box>
  ) : null;
