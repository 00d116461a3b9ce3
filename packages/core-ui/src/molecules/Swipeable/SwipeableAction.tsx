import type { Color } from 'core-theme';
import type { ReactNode } from 'react';
import { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { ABox } from '../../atoms/Box';
import { PressableOpacity } from '../../atoms/PressableOpacity';
import { Text } from '../../atoms/Text';

export interface SwipeableItem {
  id: string;
  title: string;
  icon: ReactNode;
  color: Color;
  onPress: () => void;
  /** How far right of its place it stands while the row is closed, and while it is open. */
  outputRange: [closed: number, open: number];
}

interface Props {
  item: SwipeableItem;
  /** How far the row is open, from 0 to 1. */
  progress: SharedValue<number>;
}

export function SwipeableAction({ item: { title, icon, color, onPress, outputRange }, progress }: Props) {
  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(progress.get(), [0, 1], outputRange, 'clamp') }],
  }));
  return (
    <ABox tall bg={color} style={style}>
      <PressableOpacity onPress={onPress} tall px="s10" gap="s4" align="center" justify="center">
        {icon}
        <Text fontSize="2xs" color="singletons.white" m={0}>
          {title}
        </Text>
      </PressableOpacity>
    </ABox>
  );
}
