import { Glyph, type IconProps } from '../Glyph';

// Both outlines turn the same way, so that the non-zero rule fills the whole heart.
export const HearthSmall = ({ color, fillRule }: IconProps) => (
  <Glyph
    width={18}
    height={18}
    fill={color}
    fillRule={fillRule}
    d="M15.65 10.26l-6.08 6.09a.8.8 0 0 1-1.14 0l-6.08-6.09A4.95 4.95 0 0 1 9 3.01a4.95 4.95 0 0 1 6.65 7.25M14.5 9.15 9 14.66l-5.5-5.5a3.35 3.35 0 0 1 4.93-4.52.8.8 0 0 0 1.14 0 3.35 3.35 0 0 1 4.93 4.52"
  />
);
