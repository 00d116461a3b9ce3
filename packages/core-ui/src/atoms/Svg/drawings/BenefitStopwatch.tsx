import { Glyph, type IconProps } from '../Glyph';

export const BenefitStopwatch = ({ color }: IconProps) => (
  <Glyph
    width={64}
    height={64}
    viewBox="0 0 23 22"
    fill={color ?? '#fff'}
    d="M13.75 1.5h-4.5a.75.75 0 0 0 0 1.5h1.5v2.04a7.75 7.75 0 1 0 6.43 2.44.75.75 0 0 0 .35-.2l1.25-1.25a.75.75 0 0 0-1.06-1.06l-1.25 1.25a.75.75 0 0 0-.21.41 7.75 7.75 0 0 0-4.01-1.6V3h1.5a.75.75 0 0 0 0-1.5M7.08 8.33A6.25 6.25 0 1 0 11.5 6.5a6.25 6.25 0 0 0-4.42 1.83m3.67.42v4a.75.75 0 1 0 1.5 0v-4a.75.75 0 1 0-1.5 0"
  />
);
