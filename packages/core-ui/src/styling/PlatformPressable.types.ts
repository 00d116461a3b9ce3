import type { MeantPress } from 'core-hooks';
import type { ComponentProps } from 'react';
import type { Pressable } from 'react-native';

export type PlatformPressableProps = ComponentProps<typeof Pressable> & MeantPress;
