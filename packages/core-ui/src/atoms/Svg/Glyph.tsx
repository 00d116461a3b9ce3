import { useTheme } from 'core-theme';
import { type NumberProp, Path, Svg } from 'react-native-svg';

export type IconProps = { color?: string; size?: number; fillRule?: 'nonzero' | 'evenodd' };

type Props = {
  width: NumberProp;
  height: NumberProp;
  viewBox?: string;
  d: string;
  fill?: string;
  fillOpacity?: number;
  fillRule?: IconProps['fillRule'];
};

/** An icon of one shape in one colour, by default the theme's "primary.base". */
export function Glyph({ width, height, viewBox, d, fill, fillOpacity, fillRule = 'evenodd' }: Props) {
  const { colors } = useTheme();
  return (
    <Svg width={width} height={height} viewBox={viewBox}>
      <Path d={d} fill={fill ?? colors.primary.base} fillOpacity={fillOpacity} fillRule={fillRule} />
    </Svg>
  );
}
