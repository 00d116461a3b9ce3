import { Glyph, type IconProps } from '../Glyph';

export const ArrowLeft = ({ color }: IconProps) => (
  <Glyph
    width={14}
    height={18}
    viewBox="0 0 9 16"
    fill={color}
    d="M2.03 8l6.24-6.23A.8.8 0 1 0 7.13.63l-6.8 6.8a.8.8 0 0 0 0 1.14l6.8 6.8a.8.8 0 0 0 1.14-1.14z"
  />
);
