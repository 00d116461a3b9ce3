import { Glyph, type IconProps } from '../Glyph';

// Both outlines turn the same way, so that the non-zero rule fills the whole heart.
export const HearthMedium = ({ color, fillRule }: IconProps) => (
  <Glyph
    width={27}
    height={27}
    fill={color}
    fillRule={fillRule}
    d="M23.2 15.2l-8.92 8.93a1.1 1.1 0 0 1-1.56 0L3.8 15.2l-.05-.07a6.93 6.93 0 0 1-1.72-5.08 6.93 6.93 0 0 1 2.3-4.85 6.93 6.93 0 0 1 5.01-1.9 6.9 6.9 0 0 1 4.16 1.42 6.9 6.9 0 0 1 4.16-1.42 6.93 6.93 0 0 1 5.01 1.9 6.93 6.93 0 0 1 2.3 4.86 6.93 6.93 0 0 1-1.71 5.08zM21.61 13.68 13.5 21.8l-8.11-8.1a4.98 4.98 0 0 1 7.33-6.73 1.1 1.1 0 0 0 1.56 0 4.98 4.98 0 0 1 7.33 6.72"
  />
);
