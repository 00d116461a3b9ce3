import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import type { GradientProps } from './Gradient.types';

const ACROSS = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

/** Fills its parent. */
export const Gradient = ({ across, ...gradient }: GradientProps) => (
  <LinearGradient {...gradient} {...(across && ACROSS)} style={StyleSheet.absoluteFill} />
);
