import type { ComponentPropsWithRef } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { type BoxStyleProps, useBoxProps } from '../../styling/boxStyle';

export type BoxProps = ComponentPropsWithRef<typeof View> & BoxStyleProps;
export type ABoxProps = ComponentPropsWithRef<typeof Animated.View> & BoxStyleProps;

export const Box = (props: BoxProps) => <View {...useBoxProps(props)} />;

/** A box that takes animated styles and entering and exiting animations. */
export const ABox = (props: ABoxProps) => <Animated.View {...useBoxProps(props)} />;
