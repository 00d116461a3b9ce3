import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { useTranslation } from 'core-hooks';
import { Routes } from 'core-routes';
import { getColor, spacing, typography, useTheme } from 'core-theme';
import { Box, Center, PressableOpacity, PressableRipple, Svg, Text } from 'core-ui';
import { memo } from 'react';
import { Platform, useWindowDimensions, type View } from 'react-native';

import { Badges } from './Badges';
import { TABS } from './tabs';

export const ITEM_HEIGHT = 60;
const FONT_SIZE = typography.fontSizes['4xs'].neue.fontSize;
/** The room that a letter takes, as a share of the text's size. */
const LETTER = 0.6;

const Pressable = Platform.OS === 'ios' ? PressableOpacity : PressableRipple;

interface Props extends Pick<BottomTabBarProps, 'navigation'> {
  routeKey: string;
  name: string;
  index: number;
  isFocused: boolean;
  /** What readers of the screen say in place of the text. */
  label?: string;
  setButton: (index: number, button: View | null) => void;
}

/** Every move within a tab draws the bar again: its buttons stay as they are, unless another tab is in front. */
export const TabButton = memo(function TabButton({
  routeKey,
  name,
  index,
  isFocused,
  label,
  navigation,
  setButton,
}: Props) {
  const { t } = useTranslation();
  const theme = useTheme();
  const { width } = useWindowDimensions();
  const tab = TABS[name];
  if (!tab) return null;

  const text = t(tab.label);
  // Some languages have no short word for their wishlist. A smaller one can be read, one that is cut off can't.
  const room = (width - 2 * spacing.s8) / Object.keys(TABS).length;

  const color = getColor(theme, isFocused ? 'bottomTab.active' : 'bottomTab.inactive');
  const press = () => {
    const event = navigation.emit({
      type: 'tabPress',
      target: routeKey,
      canPreventDefault: true,
      // A press on the open tab goes nowhere and closes nothing: its list hears the event and scrolls to the top.
      data: { behavior: { popToTop: false, scrollToTop: true } },
    });
    if (isFocused || event.defaultPrevented) return;
    navigation.dispatch({
      ...CommonActions.navigate(name, undefined, { merge: true }),
      target: navigation.getState().key,
    });
  };

  return (
    <Box flex={1}>
      <Pressable
        ref={(button) => setButton(index, button)}
        accessibilityRole="tab"
        accessibilityLabel={label}
        accessibilityState={{ selected: isFocused }}
        onPress={press}
        testID={tab.testID}
      >
        <Center wide h={ITEM_HEIGHT} gap="s6">
          {/* The icons differ in height; the labels stand on one line. */}
          <Center h={24}>
            <Svg name={tab.icon} color={color} />
          </Center>
          <Text
            color={color}
            fontSize={Math.min(FONT_SIZE, room / (text.length * LETTER))}
            fontWeight={isFocused ? 'heavy' : 'regular'}
            numberOfLines={1}
            adjustsFontSizeToFit
            textAlign="center"
            m={0}
          >
            {text}
          </Text>
        </Center>
      </Pressable>
      {name === Routes.WISHLIST && <Badges.Wishlist />}
      {name === Routes.MY_CART && <Badges.Cart />}
    </Box>
  );
});
