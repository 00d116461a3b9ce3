import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';

import { rememberOpener } from './readerWay';

export const PlatformPressable = (props: ComponentProps<typeof Pressable>) => (
  <Pressable {...props} onPress={rememberOpener(props.onPress)} />
);
