/*
 * Draws eight placeholder rows as high as the real ones, which take no touches themselves.
 */
import { Box } from '../../atoms/Box';
import { Skeleton } from '../../atoms/Skeleton';
import { ROW_HEIGHT } from './SelectCountryItem';

const ROWS = ['1', '2', '3', '4', '5', '6', '7', '8'];

export const SelectCountrySkeleton = () => (
  <Box px="s16" gap="s1" pointerEvents="none">
    {ROWS.map((row) => (
      <Skeleton key={row} wide h={ROW_HEIGHT} />
    ))}
  </Box>
);
