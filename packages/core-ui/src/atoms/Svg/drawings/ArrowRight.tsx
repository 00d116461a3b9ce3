import { Glyph, type IconProps } from '../Glyph';

export const ArrowRight = ({ color, size }: IconProps) => (
  <Glyph
    width={size ?? 10}
    height={size ?? 18}
    viewBox="0 0 9 16"
    fill={color}
    d="M8.67 7.43 1.87.63A.8.8 0 0 0 .73 1.77L6.97 8 .73 14.23a.8.8 0 1 0 1.14 1.14l6.8-6.8a.8.8 0 0 0 0-1.14"
  />
);
