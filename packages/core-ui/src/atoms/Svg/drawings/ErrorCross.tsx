import { Glyph, type IconProps } from '../Glyph';

export const ErrorCross = ({ color, size }: IconProps) => (
  <Glyph
    width={size ?? 88}
    height={size ?? 88}
    viewBox="0 0 88 88"
    fill={color}
    d="M44 4a40 40 0 1 0 40 40A40 40 0 0 0 44 4M19.6 19.6A34.5 34.5 0 1 0 44 9.5a34.5 34.5 0 0 0-24.4 10.1M44 40.12 33.95 30.06a2.75 2.75 0 0 0-3.9 3.89L40.12 44 30.06 54.06a2.75 2.75 0 1 0 3.89 3.88L44 47.9l10.06 10.06a2.75 2.75 0 0 0 3.88-3.9L47.9 44l10.06-10.05a2.75 2.75 0 1 0-3.9-3.9z"
  />
);
