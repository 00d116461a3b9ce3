import { Path, Svg } from 'react-native-svg';
import type { IconProps } from '../Glyph';

export const Lumisse = ({ color = '#84DC86', ...root }: IconProps) => (
  <Svg width={21} height={22} viewBox="0 0 21 22" {...root}>
    <Path fill={color} d="M0 0H7.6V17.6H10C15.5 17.6 19.2 15 20.2 10.4H21V22H0Z" />
  </Svg>
);
