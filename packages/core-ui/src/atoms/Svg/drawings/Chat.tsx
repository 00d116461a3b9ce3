import { Glyph, type IconProps } from '../Glyph';

export const Chat = ({ color, size }: IconProps) => (
  <Glyph
    width={size ?? 22}
    height={size ?? 22}
    viewBox="0 0 22 22"
    fill={color}
    d="M17.5 2.5h-13A2.5 2.5 0 0 0 2 5v8.5A2.5 2.5 0 0 0 4.5 16h7.48l4.54 3.82a.75.75 0 0 0 1.23-.57v-3.26A2.5 2.5 0 0 0 20 13.5V5a2.5 2.5 0 0 0-2.5-2.5M4.5 4h13a1 1 0 0 1 1 1v8.5a1 1 0 0 1-1 1H17a.75.75 0 0 0-.75.75v2.39l-3.52-2.96a.75.75 0 0 0-.48-.18H4.5a1 1 0 0 1-1-1V5a1 1 0 0 1 1-1"
  />
);
