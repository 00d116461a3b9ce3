import { Glyph, type IconProps } from '../Glyph';

export const Close = ({ color, size }: IconProps) => (
  <Glyph
    width={size ?? 18}
    height={size ?? 18}
    viewBox="0 0 16 16"
    fill={color}
    d="M8 9.06l-4.77 4.77a.75.75 0 1 1-1.06-1.06L6.94 8 2.17 3.23a.75.75 0 0 1 1.06-1.06L8 6.94l4.77-4.77a.75.75 0 1 1 1.06 1.06L9.06 8l4.77 4.77a.75.75 0 1 1-1.06 1.06z"
  />
);
