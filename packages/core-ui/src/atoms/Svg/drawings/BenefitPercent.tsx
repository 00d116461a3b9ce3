import { Glyph, type IconProps } from '../Glyph';

export const BenefitPercent = ({ color }: IconProps) => (
  <Glyph
    width={64}
    height={64}
    viewBox="0 0 23 22"
    fill={color ?? '#fff'}
    d="M6.6 2.45a3.75 3.75 0 1 0 3.75 3.75A3.75 3.75 0 0 0 6.6 2.45m11.96 1.8-13 14.5a.75.75 0 1 1-1.12-1l13-14.5a.75.75 0 0 1 1.12 1M5 4.61a2.25 2.25 0 1 0 1.59-.66A2.25 2.25 0 0 0 5 4.6m11.39 7.44a3.75 3.75 0 1 0 3.75 3.75 3.75 3.75 0 0 0-3.75-3.75m0 1.5a2.25 2.25 0 1 0 2.25 2.25 2.25 2.25 0 0 0-2.25-2.25"
  />
);
