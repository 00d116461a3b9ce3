import { useTheme } from 'core-theme';
import type { Ref } from 'react';
import { useWindowDimensions, type View } from 'react-native';
import { interpolateColor, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { PressableOpacity } from '../PressableOpacity';
import { AText } from '../Text';

interface Props {
  ref?: Ref<View>;
  title: string;
  index: number;
  isOpen?: boolean;
  onItemPress: (index: number) => void;
  tabWidth?: number;
  /** Horizontal offset of the pager, whose pages are as wide as the window. */
  scrollX: SharedValue<number>;
  touchable?: boolean;
}

/** One tab over a pager. Its title takes the colour of the open tab as its page comes into view. */
export function Tab({ ref, title, index, isOpen, onItemPress, tabWidth, scrollX, touchable = true }: Props) {
  const { primary, textBody } = useTheme().colors;
  const { width } = useWindowDimensions();
  const color = useAnimatedStyle(() => ({
    color: interpolateColor(
      scrollX.get(),
      [(index - 1) * width, index * width, (index + 1) * width],
      [textBody, primary.base, textBody],
    ),
  }));
  return (
    <PressableOpacity
      ref={ref}
      accessibilityRole="tab"
      accessibilityState={{ selected: isOpen }}
      disabled={!touchable}
      onPress={() => onItemPress(index)}
      w={tabWidth}
      py="s14"
      px="s8"
    >
      <AText fontWeight="medium" textAlign="center" numberOfLines={1} m={0} style={color}>
        {title}
      </AText>
    </PressableOpacity>
  );
}
