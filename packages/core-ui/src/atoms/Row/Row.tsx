import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useBoxProps } from '../../styling/boxStyle';
import type { ABoxProps, BoxProps } from '../Box';

const row = { flexDirection: 'row' };

export const Row = (props: BoxProps) => <View {...useBoxProps(props, row)} />;

export const ARow = (props: ABoxProps) => <Animated.View {...useBoxProps(props, row)} />;
