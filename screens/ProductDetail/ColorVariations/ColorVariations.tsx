import type { ColorVariantsDataFragment } from 'core-api';

interface Props {
  variations?: ColorVariantsDataFragment[] | null;
  isLoading: boolean;
  /** The current product leads the row. */
  selectedItemId?: string | null;
  selectedItemImage?: string;
}

export const ColorVariations = (_: Props) => null;
