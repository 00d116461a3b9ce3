import { Glyph, type IconProps } from '../Glyph';

// Both outlines turn the same way, so that the non-zero rule fills the whole heart.
export const HearthSmall = ({ color, fillRule }: IconProps) => (
  <Glyph
    width={18}
    height={18}
    fill={color}
    fillRule={fillRule}
    d="M9 4.31A4.3 4.3 0 1 1 15.74 9.54L9.57 15.72a.8.8 0 0 1-1.13 0L2.26 9.54A4.3 4.3 0 1 1 9 4.31M10.33 5.1A2.75 2.75 0 1 1 14.64 8.44L9 14.09 3.36 8.44A2.75 2.75 0 1 1 7.67 5.1A1.55 1.55 0 0 0 10.33 5.1"
  />
);
