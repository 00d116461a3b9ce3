import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { useTranslation } from 'core-hooks';
import { Routes } from 'core-routes';
import { getColor, useTheme } from 'core-theme';
import { Box, Center, PressableOpacity, PressableRipple, Svg, Text } from 'core-ui';
import type { Ref } from 'react';
import { Platform, type View } from 'react-native';

import { Badges } from './Badges';
import { TABS } from './tabs';

export const ITEM_HEIGHT = 60;

const Pressable = Platform.OS === 'ios' ? PressableOpacity : PressableRipple;

interface Props extends Pick<BottomTabBarProps, 'state' | 'descriptors' | 'navigation'> {
  index: number;
  ref: Ref<View>;
}

export function TabButton({ state, descriptors, navigation, index, ref }: Props) {
  const { t } = useTranslation();
  const theme = useTheme();
  const route = state.routes[index];
  const tab = route && TABS[route.name];
  if (!route || !tab) return null;

  const isFocused = state.index === index;
  const color = getColor(theme, isFocused ? 'bottomTab.active' : 'bottomTab.inactive');
  const press = () => {
    const event = navigation.emit({
      type: 'tabPress',
      target: route.key,
      canPreventDefault: true,
      // A press on the open tab goes nowhere and closes nothing: its list hears the event and scrolls to the top.
      data: { behavior: { popToTop: false, scrollToTop: true } },
    });
    if (isFocused || event.defaultPrevented) return;
    navigation.dispatch({ ...CommonActions.navigate(route.name, undefined, { merge: true }), target: state.key });
  };

  return (
    <Box flex={1}>
      <Pressable
        ref={ref}
        accessibilityRole="tab"
        accessibilityLabel={descriptors[route.key]?.options.tabBarAccessibilityLabel}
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
            fontSize="4xs"
            fontWeight={isFocused ? 'heavy' : 'regular'}
            numberOfLines={1}
            textAlign="center"
            m={0}
          >
            {t(tab.label)}
          </Text>
        </Center>
      </Pressable>
      {route.name === Routes.WISHLIST && <Badges.Wishlist />}
      {route.name === Routes.MY_CART && <Badges.Cart />}
    </Box>
  );
}
