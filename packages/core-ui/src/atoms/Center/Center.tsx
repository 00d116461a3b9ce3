import { View } from 'react-native';

import { useBoxProps } from '../../styling/boxStyle';
import type { BoxProps } from '../Box';

const center = { alignItems: 'center', justifyContent: 'center' };

export const Center = (props: BoxProps) => <View {...useBoxProps(props, center)} />;
