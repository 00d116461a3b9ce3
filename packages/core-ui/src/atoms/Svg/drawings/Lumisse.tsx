import { brandSigns } from 'core-resources';
import { Path, Svg } from 'react-native-svg';
import type { IconProps } from '../Glyph';

export const Lumisse = ({ color = '#84DC86', ...root }: IconProps) => (
  <Svg width={21} height={22} viewBox="0 0 21 22" {...root}>
    <Path fill={color} d={brandSigns.lumisse} />
  </Svg>
);
