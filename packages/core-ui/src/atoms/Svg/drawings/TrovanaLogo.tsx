import { brandMarks } from 'core-resources';
import { Glyph, type IconProps } from '../Glyph';

export const TrovanaLogo = ({ color, size }: IconProps) => (
  <Glyph
    width={size ?? 246}
    height={size ?? 96}
    viewBox={brandMarks.trovana.viewBox}
    fill={color ?? '#fff'}
    d={brandMarks.trovana.letters.join('')}
  />
);
