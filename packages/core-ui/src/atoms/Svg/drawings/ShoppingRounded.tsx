import { Path, Svg } from 'react-native-svg';
import type { IconProps } from '../Glyph';

export const ShoppingRounded = ({ color = 'none', ...root }: IconProps) => (
  <Svg width={20} height={20} viewBox="0 0 20 20" {...root}>
    <Path
      fill={color}
      fillRule="evenodd"
      d="M14.85 13.43l4.46 4.46a1 1 0 0 1-1.42 1.42l-4.46-4.46A7.9 7.9 0 1 1 16.5 8.6a7.9 7.9 0 0 1-1.65 4.83M2.7 8.6a5.9 5.9 0 1 1 5.9 5.9 5.9 5.9 0 0 1-5.9-5.9"
    />
  </Svg>
);
