import { Glyph, type IconProps } from '../Glyph';

export const ArrowTop = ({ color }: IconProps) => (
  <Glyph
    width={18}
    height={10}
    viewBox="0 0 15 10"
    fill={color}
    d="M6.87.96.32 7.46a.9.9 0 0 0 1.26 1.28L7.5 2.87l5.92 5.87a.9.9 0 0 0 1.26-1.28L8.13.96a.9.9 0 0 0-1.26 0"
  />
);
