import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';

import { ariaState } from './ariaState';

/** In browsers React Native drops `accessibilityState` without a word. */
export const PlatformPressable = ({ accessibilityState, ...props }: ComponentProps<typeof Pressable>) => (
  <Pressable {...ariaState(accessibilityState, props.accessibilityRole)} {...props} />
);
