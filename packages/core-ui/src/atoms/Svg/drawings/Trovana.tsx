import { brandSigns } from 'core-resources';
import { Path, Svg } from 'react-native-svg';
import type { IconProps } from '../Glyph';

export const Trovana = ({ color = 'none', ...root }: IconProps) => (
  <Svg width={36} height={22} {...root}>
    <Path fill={color} fillRule="evenodd" d={brandSigns.trovana} />
  </Svg>
);
