import { View } from 'react-native';
import { Ellipse, Svg } from 'react-native-svg';
import drawings from '../../Flags/drawings.json';
import { FlagShapes, type Shapes } from '../../Flags/FlagShapes';
import type { IconProps } from '../Glyph';

/** A round flag: the part of the oblong one (360 x 240) from `left` on that keeps its emblem, cross or bands in sight. */
const round =
  (shapes: Shapes, left = 60, width = 240) =>
  ({ size = 24 }: IconProps) => (
    <View style={{ width: size, height: size, borderRadius: size / 2, overflow: 'hidden' }}>
      <Svg width={size} height={size} viewBox={`${left} 0 ${width} 240`} preserveAspectRatio="none">
        <FlagShapes shapes={shapes} />
        <Ellipse
          cx={left + width / 2}
          cy={120}
          rx={width / 2}
          ry={120}
          fill="none"
          stroke="#000"
          strokeOpacity={0.12}
          strokeWidth={8}
        />
      </Svg>
    </View>
  );

export const Austria = round(drawings.AT);
export const Belgium = round(drawings.BE, 20, 320);
export const Bulgaria = round(drawings.BG);
export const Croatia = round(drawings.HR);
export const CzechRepublic = round(drawings.CZ, 16);
export const Denmark = round(drawings.DK, 32);
export const Estonia = round(drawings.EE);
export const EU = round(drawings.EU);
export const Finland = round(drawings.FI, 32);
export const France = round(drawings.FR, 20, 320);
export const Germany = round(drawings.DE);
export const Greece = round(drawings.GR, 0);
export const Hungary = round(drawings.HU);
export const Ireland = round(drawings.IE, 20, 320);
export const Italy = round(drawings.IT, 20, 320);
export const Netherlands = round(drawings.NL);
export const Norway = round(drawings.NO, 32);
export const Poland = round(drawings.PL);
export const Romania = round(drawings.RO, 20, 320);
export const Slovakia = round(
  [
    ['#fff', 'M0 0h360v240H0z'],
    ['#0b4ea2', 'M0 78h360v84H0z'],
    ['#ee1c25', 'M0 162h360v78H0z'],
    ['#fff', 'M91 128V68h89v60c0 34-44 44-44 44s-45-10-45-44'],
    ['#ee1c25', 'M103 127V70h65v57l-2 11h-61z'],
    ['#fff', 'M141 110h15v10h-15v10h-10v-10h-16v-10h16v-10h-10V90h10V80h10v10h10v10h-10z'],
    ['#0b4ea2', 'M136 160a51 51 0 0 1-31-22 18 18 0 0 1 14-3 18 18 0 0 1 33 0 18 18 0 0 1 14 3 51 51 0 0 1-30 22'],
  ],
  32,
);
export const Slovenia = round(drawings.SI, 24);
export const Spain = round(drawings.ES, 24);
export const Sweden = round(drawings.SE, 32);
export const Switzerland = round(drawings.CH);
export const UK = round(drawings.GB);
export const Ukraine = round(drawings.UA);
export const USA = round(drawings.US, 24);
