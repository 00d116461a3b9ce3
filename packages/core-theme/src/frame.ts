import type { ScaledSize } from 'react-native';

type Size = Pick<ScaledSize, 'width' | 'height'>;

export const FRAME_WIDTH = 430;

/** The part of the window that the app fills: all of it on a phone. */
export const frameOf = ({ width, height }: Size): Size => ({ width, height });
