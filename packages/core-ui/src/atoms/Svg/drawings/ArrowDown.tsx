import { Glyph, type IconProps } from '../Glyph';

export const ArrowDown = ({ color, size }: IconProps) => (
  <Glyph
    width={size ?? 18}
    height={10}
    viewBox="0 0 18 10"
    fill={color}
    d="M7.25 6.78 1.74 1.26A.9.9 0 1 0 .46 2.54l6.15 6.15a.9.9 0 0 0 1.28 0l6.15-6.15a.9.9 0 0 0-1.28-1.28z"
  />
);
