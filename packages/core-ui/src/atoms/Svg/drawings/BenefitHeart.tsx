import { Glyph, type IconProps } from '../Glyph';

export const BenefitHeart = ({ color }: IconProps) => (
  <Glyph
    width={64}
    height={64}
    viewBox="0 0 23 22"
    fill={color ?? '#fff'}
    d="M19.37 12.47l-7.34 7.33a.75.75 0 0 1-1.06 0l-7.34-7.33-.04-.05a5.75 5.75 0 0 1 7.91-8.27 5.75 5.75 0 0 1 7.87 8.32m-1.09-1.04L11.5 18.2l-6.78-6.78a4.25 4.25 0 0 1 6.25-5.75.75.75 0 0 0 1.06 0 4.25 4.25 0 0 1 6.25 5.75"
  />
);
