import type { ScaledSize } from 'react-native';

type Size = Pick<ScaledSize, 'width' | 'height'>;

/** In a wide browser window the app stands in a column as wide as a large phone. */
export const FRAME_WIDTH = 430;

export const frameOf = ({ width, height }: Size): Size => ({ width: Math.min(width, FRAME_WIDTH), height });
