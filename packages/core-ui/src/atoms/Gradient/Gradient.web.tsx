import type { GradientProps } from './Gradient.types';

/** The package's own lies on its side for a moment whenever its screen returns from behind another one. */
export function Gradient({ colors, locations, across }: GradientProps) {
  const stops = colors.map(
    (color, stop) => `${String(color)} ${100 * (locations?.[stop] ?? stop / (colors.length - 1))}%`,
  );
  const backgroundImage = `linear-gradient(to ${across ? 'right' : 'bottom'}, ${stops.join()})`;
  return <div style={{ position: 'absolute', inset: 0, backgroundImage }} />;
}
