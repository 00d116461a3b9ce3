import { Glyph, type IconProps } from '../Glyph';

export const MinifyingGlassPlus = ({ color }: IconProps) => (
  <Glyph
    width={22}
    height={22}
    viewBox="0 0 22 22"
    fill={color}
    d="M15.74 14.67l4.54 4.55a.75.75 0 0 1-1.06 1.06l-4.55-4.55a7.75 7.75 0 1 1 2.83-5.98 7.75 7.75 0 0 1-1.77 4.92M3.5 9.75a6.25 6.25 0 1 1 1.83 4.42A6.25 6.25 0 0 1 3.5 9.75m7 2.85a.75.75 0 1 1-1.5 0v-2.1H6.9a.75.75 0 0 1 0-1.5H9V6.9a.75.75 0 0 1 1.5 0V9h2.1a.75.75 0 0 1 0 1.5h-2.1z"
  />
);
