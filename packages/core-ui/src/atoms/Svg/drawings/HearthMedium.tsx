import { Glyph, type IconProps } from '../Glyph';

// Both outlines turn the same way, so that the non-zero rule fills the whole heart.
export const HearthMedium = ({ color, fillRule }: IconProps) => (
  <Glyph
    width={27}
    height={27}
    fill={color}
    fillRule={fillRule}
    d="M13.5 6.77A6.1 6.1 0 1 1 23.16 14.01L14.28 22.9a1.1 1.1 0 0 1-1.56 0L3.84 14.01A6.1 6.1 0 1 1 13.5 6.77M15.21 7.71A4.15 4.15 0 1 1 21.78 12.63L13.5 20.92 5.22 12.63A4.15 4.15 0 1 1 11.79 7.71A1.95 1.95 0 0 0 15.21 7.71"
  />
);
