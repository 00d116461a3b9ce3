import { Glyph, type IconProps } from '../Glyph';

export const Lock = ({ color, size }: IconProps) => (
  <Glyph
    width={size ?? 22}
    height={size ?? 22}
    viewBox="0 0 22 22"
    fill={color ?? '#ABABAB'}
    d="M6.5 9V6.5a4.5 4.5 0 1 1 9 0V9h.75a2.25 2.25 0 0 1 2.25 2.25v6.5A2.25 2.25 0 0 1 16.25 20H5.75a2.25 2.25 0 0 1-2.25-2.25v-6.5A2.25 2.25 0 0 1 5.75 9zm.75 1.5h-1.5a.75.75 0 0 0-.75.75v6.5a.75.75 0 0 0 .75.75h10.5a.75.75 0 0 0 .75-.75v-6.5a.75.75 0 0 0-.75-.75zM14 9H8V6.5a3 3 0 0 1 6 0z"
  />
);
