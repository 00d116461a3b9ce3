import { Path, Svg } from 'react-native-svg';
import type { IconProps } from '../Glyph';

export const Trovana = ({ color = 'none', ...root }: IconProps) => (
  <Svg width={36} height={22} {...root}>
    <Path
      fill={color}
      fillRule="evenodd"
      d="M1.55.5H32.1l2.85 3.25-.8 6.68-1.81 1.62 1.42 1.62-.94 7.83h-4.77l.77-6.4-.84-.95h-5.73l-.88 7.35H16.6l2-16.8h-7.06L9.53 21.5H4.76L6.78 4.7H1.05zM23.4 4.7l-.63 5.25h5.72L29.55 9l.4-3.34-.84-.96z"
    />
  </Svg>
);
