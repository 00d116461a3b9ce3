import { useMeantPress } from 'core-hooks';
import { Pressable } from 'react-native';

import type { PlatformPressableProps } from './PlatformPressable.types';
import { rememberOpener } from './readerWay';

export function PlatformPressable({ control, restFor, ...props }: PlatformPressableProps) {
  const press = useMeantPress(rememberOpener(props.onPress), { control, restFor, disabled: props.disabled });
  return <Pressable {...props} onPress={press} />;
}
