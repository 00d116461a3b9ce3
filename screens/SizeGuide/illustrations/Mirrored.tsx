import type { ReactNode } from 'react';
import { G } from 'react-native-svg';

/** Draws its right half, and the same as its left one. */
export const Mirrored = ({ axis, children }: { axis: number; children: ReactNode }) => (
  <>
    <G>{children}</G>
    <G transform={`matrix(-1 0 0 1 ${2 * axis} 0)`}>{children}</G>
  </>
);
