import { Glyph, type IconProps } from '../Glyph';

export const Filter = ({ color }: IconProps) => (
  <Glyph
    width={22}
    height={21}
    fill={color}
    d="M4.08 5.25H1.75a.75.75 0 0 0 0 1.5h2.33a3.5 3.5 0 0 0 6.84 0h9.33a.75.75 0 0 0 0-1.5h-9.33a3.5 3.5 0 0 0-6.84 0M7.5 4a2 2 0 1 0 2 2 2 2 0 0 0-2-2m3.58 10.25a3.5 3.5 0 0 1 6.84 0h2.33a.75.75 0 1 1 0 1.5h-2.33a3.5 3.5 0 0 1-6.84 0H1.75a.75.75 0 0 1 0-1.5zm1.42.75a2 2 0 1 1 2 2 2 2 0 0 1-2-2"
  />
);
