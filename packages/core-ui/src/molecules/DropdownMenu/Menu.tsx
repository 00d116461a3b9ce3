/*
 * Draws the open menu over a pressable area that fills the layer and closes it. The menu is laid
 * out once outside the window to learn its size, and placeMenu then turns that size, the button's
 * frame and the safe area into a position. Each item closes the menu before it runs its action.
 */
import { duration } from 'core-theme';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { FadeIn } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ABox, Box } from '../../atoms/Box';
import { GlyphIcon, type GlyphName } from '../../atoms/GlyphIcon';
import { PressableColor } from '../../atoms/PressableColor';
import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';
import { PlatformPressable } from '../../styling/PlatformPressable';
import { testID } from '../../testID';
import { type Frame, placeMenu } from './placeMenu';

export interface MenuItem {
  /**
   * Has to be unique within the list: it is the React key and also makes the item's test ID.
   */
  key: string;
  title: string;
  icon?: GlyphName;
  /** Takes something away: shown in red. */
  isDestructive?: boolean;
  onSelect: () => void;
}

interface Props {
  /** Where the button is that opened the menu. */
  button: Frame;
  items: MenuItem[];
  onClose: () => void;
}

/**
 * Lies on the outer box, because the inner one clips its content to the round corners and would
 * cut a shadow off.
 */
const shadow = { boxShadow: '0 6px 24px rgba(0, 0, 0, 0.18)' };

function Item({ title, icon, isDestructive, onPress, testID }: Omit<MenuItem, 'key' | 'onSelect'> & ItemPress) {
  const color = isDestructive ? 'status.error' : 'textPrimary';
  return (
    <PressableColor accessibilityRole="menuitem" onPress={onPress} testID={testID}>
      <Row minH="s48" px="s16" py="s8" gap="s24" align="center" justify="space-between">
        <Text color={color} flexShrink={1} m={0}>
          {title}
        </Text>
        {icon && <GlyphIcon name={icon} size={20} color={color} />}
      </Row>
    </PressableColor>
  );
}

/**
 * Stands in for the key and onSelect of a MenuItem: Menu has already joined closing and choosing
 * into one onPress.
 */
interface ItemPress {
  onPress: () => void;
  testID: string;
}

export function Menu({ button, items, onClose }: Props) {
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  // Empty until the first layout. In a window 390 wide the menu waits at left -390 and may grow to
  // 358. placeMenu reads only width and height, so the move into place, which changes x and y,
  // does not alter the result.
  const [size, setSize] = useState<Frame>();
  return (
    <Box flex={1} pointerEvents="box-none" accessibilityViewIsModal>
      <PlatformPressable accessible={false} onPress={onClose} style={StyleSheet.absoluteFill} />
      <ABox
        absolute
        // Its size decides its place: until that is known it waits outside of the window.
        {...(size ? placeMenu(button, size, window, insets) : { left: -window.width })}
        minW={180}
        maxW={window.width - 32}
        bg="surface.light"
        borderRadius="rb8"
        entering={FadeIn.duration(duration.d150)}
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
        onAccessibilityEscape={onClose}
        role="menu"
        style={shadow}
      >
        <Box overflow="hidden" borderRadius="rb8">
          {items.map(({ key, onSelect, ...item }) => (
            <Item
              key={key}
              {...item}
              testID={testID.general.menuItem(key)}
              onPress={() => {
                // Closes first, so that whatever the action opens does not have to compete with a
                // menu that is still up.
                onClose();
                onSelect();
              }}
            />
          ))}
        </Box>
      </ABox>
    </Box>
  );
}
