import { Circle, Path, Svg } from 'react-native-svg';
import type { IconProps } from '../Glyph';

export const ShoppingLight = ({ color = 'none', ...root }: IconProps) => (
  <Svg width={27} height={26} {...root}>
    <Path
      fill={color}
      d="M14 4.13h11.4a.88.88 0 0 1 0 1.75H14a.88.88 0 0 1 0-1.75m0 5.4h11.4a.88.88 0 0 1 0 1.75H14a.88.88 0 0 1 0-1.75m11.4 5.4H14a.88.88 0 1 0 0 1.75h11.4a.88.88 0 1 0 0-1.75"
    />
    <Circle cx={10} cy={10.6} r={10} fill="#fff" />
    <Path
      fill={color}
      stroke="#fff"
      strokeWidth={0.5}
      d="M16.6 15.8l5.7 5.7a1 1 0 0 1-1.4 1.4l-5.7-5.7a8.4 8.4 0 1 1 3.2-6.6 8.4 8.4 0 0 1-1.8 5.2m-13-5.2A6.4 6.4 0 1 0 10 4.2a6.4 6.4 0 0 0-6.4 6.4"
    />
  </Svg>
);
