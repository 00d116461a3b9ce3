import { Glyph, type IconProps } from '../Glyph';

export const Plus = ({ size }: IconProps) => (
  <Glyph
    width={size ?? 14}
    height={size ?? 14}
    viewBox="0 0 14 14"
    d="M7.7 6.3V1.2a.7.7 0 1 0-1.4 0v5.1H1.2a.7.7 0 1 0 0 1.4h5.1v5.1a.7.7 0 1 0 1.4 0V7.7h5.1a.7.7 0 1 0 0-1.4z"
  />
);
