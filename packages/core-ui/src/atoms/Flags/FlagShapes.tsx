import { Path } from 'react-native-svg';

/** A flag on a field of 360 x 240: pairs of a colour and the outline that it fills, from the ground up. */
export type Shapes = readonly (readonly string[])[];

export const FlagShapes = ({ shapes }: { shapes: Shapes }) =>
  shapes.map(([fill, d]) => <Path key={d} fill={fill} fillRule="evenodd" d={d} />);
