import { Glyph, type IconProps } from '../Glyph';

export const Cart = ({ color }: IconProps) => (
  <Glyph
    width={16}
    height={16}
    viewBox="0 0 16 16"
    fill={color ?? '#fff'}
    d="M4.7 4.55v-.5a3.3 3.3 0 1 1 6.6 0v.5h2.1a.7.7 0 0 1 .7.65l.6 7.6a2.08 2.08 0 0 1-2.1 2.15H3.4a2.08 2.08 0 0 1-2.1-2.15l.6-7.6a.7.7 0 0 1 .7-.65zm0 1.4v1.2a.7.7 0 0 0 1.4 0v-1.2h3.8v1.2a.7.7 0 0 0 1.4 0v-1.2h1.45l.55 6.92a.7.7 0 0 1-.7.68H3.4a.7.7 0 0 1-.7-.68l.55-6.92zm5.2-1.4H6.1v-.5a1.9 1.9 0 0 1 3.8 0z"
  />
);
