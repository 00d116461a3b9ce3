import { Glyph, type IconProps } from '../Glyph';

export const Check = ({ color, size }: IconProps) => (
  <Glyph
    width={size ?? 16}
    height={size ?? 16}
    viewBox="0 0 16 16"
    fill={color ?? '#fff'}
    d="M6.46 10.49 3.74 7.76a.9.9 0 0 0-1.28 1.28l3.4 3.4a.9.9 0 0 0 1.31-.04l6.4-7.2A.9.9 0 0 0 12.23 4z"
  />
);
