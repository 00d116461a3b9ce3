import { useMeantPress } from 'core-hooks';
import { Pressable } from 'react-native';

import type { PlatformPressableProps } from './PlatformPressable.types';
import { rememberOpener } from './readerWay';

export const PlatformPressable = ({ control, restFor, ...props }: PlatformPressableProps) => (
  <Pressable {...props} onPress={useMeantPress(rememberOpener(props.onPress), { control, restFor })} />
);
