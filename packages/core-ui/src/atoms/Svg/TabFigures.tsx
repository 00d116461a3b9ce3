import { Path, Svg } from 'react-native-svg';
import type { IconProps } from './Glyph';

/** Tab figure of the main brand. Its white keyline sets it off from whatever lies under the bar. */
export const KeylineTab = ({ color = 'none', d, ...root }: IconProps & { d: string }) => (
  <Svg width={22} height={24} {...root}>
    <Path d={d} fill={color} stroke="#fff" strokeWidth={0.5} />
  </Svg>
);

/** Tab figure of the second brand, drawn in lines. */
export const StrokedTab = ({ color = 'none', width, d, ...root }: IconProps & { width: number; d: string }) => (
  <Svg width={width} height={21} viewBox={`0 0 ${width} 21`} {...root}>
    <Path d={d} fill="none" stroke={color} strokeWidth={2} strokeMiterlimit={10} />
  </Svg>
);
