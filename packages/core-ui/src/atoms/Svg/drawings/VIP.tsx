import { useId } from 'react';
import { G, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import type { IconProps } from '../Glyph';

const quarters = ['1 0 0 1', '-1 0 0 1', '1 0 0 -1', '-1 0 0 -1'];

export function VIP({ color = '#14BE82', size }: IconProps) {
  const shade = useId();
  return (
    <Svg width={size ?? 61} height={size ?? 71} viewBox="0 0 61 71">
      <LinearGradient id={shade} gradientUnits="userSpaceOnUse" x1={0} y1={0} x2={17.75} y2={17.64}>
        <Stop stopColor="#14BE82" />
        <Stop offset={1} stopColor="#044A32" />
      </LinearGradient>
      <Path fill={color} d="M30.5 0 61 17.75v35.5L30.5 71 0 53.25v-35.5z" />
      {/* The shading darkens from the middle to the corners: one quarter of the hexagon, mirrored. */}
      <G opacity={0.2}>
        {quarters.map((mirror) => (
          <Path
            key={mirror}
            transform={`matrix(${mirror} 30.5 35.5)`}
            fill={`url(#${shade})`}
            d="M0 0h30.5v17.75L0 35.5z"
          />
        ))}
      </G>
      <Path
        fill="#fff"
        fillRule="evenodd"
        d="M28.94 24h-6.56a.5.5 0 0 0-.4.2l-5.95 7.61h8.19zm-4.84 9.51h-8L29.18 47.8zm7.72 14.29L44.9 33.5h-8zm3.28-14.3-4.6 12.93-4.6-12.93zm-.3-1.7h-8.6l4.3-7.1zm1.98 0L32.06 24h6.56a.5.5 0 0 1 .4.2l5.95 7.61z"
      />
    </Svg>
  );
}
