import { Glyph, type IconProps } from '../Glyph';

export const Copy = ({ color, size }: IconProps) => (
  <Glyph
    width={size ?? 22}
    height={size ?? 22}
    viewBox="0 0 22 22"
    fill={color}
    d="M2 12.25v-7.5A2.75 2.75 0 0 1 4.75 2h7.5A2.75 2.75 0 0 1 15 4.75a.75.75 0 0 1-1.5 0 1.25 1.25 0 0 0-1.25-1.25h-7.5A1.25 1.25 0 0 0 3.5 4.75v7.5a1.25 1.25 0 0 0 1.25 1.25.75.75 0 0 1 0 1.5A2.75 2.75 0 0 1 2 12.25M9.5 7h8A2.5 2.5 0 0 1 20 9.5v8a2.5 2.5 0 0 1-2.5 2.5h-8A2.5 2.5 0 0 1 7 17.5v-8A2.5 2.5 0 0 1 9.5 7m0 1.5a1 1 0 0 0-1 1v8a1 1 0 0 0 1 1h8a1 1 0 0 0 1-1v-8a1 1 0 0 0-1-1z"
  />
);
