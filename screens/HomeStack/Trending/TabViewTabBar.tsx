/*
 * Draws the tabs for the places and, under them, the row of groups. `TabView` supplies the props
 * of the bar and `TrendingView` adds the groups; `RenderLabel` draws the inside of every tab.
 */
import type { LinkDataFragment } from 'core-api';
import { byBrand } from 'core-config';
import { headingCase, spacing, useTheme } from 'core-theme';
import { Box, Image, Row, Text } from 'core-ui';
import type { ComponentProps } from 'react';
import { TabBar, type TabDescriptor } from 'react-native-tab-view';

import { GroupList } from './GroupList';
import type { TrendingTab } from './useTabView';

/** The room that a title gets for each of its letters, in points. */
const LETTER = byBrand({ trovana: 11, lumisse: 4 });

/**
 * The white pill marks the focused tab, in place of the bar's indicator, which is drawn as `null`.
 * The least width grows with the title: six letters take 66 points for one brand and 24 for the
 * other, plus `spacing.s32`.
 */
const RenderLabel: NonNullable<TabDescriptor<TrendingTab>['label']> = ({ route, focused }) => (
  <Row
    h="s36"
    px="s16"
    gap="s6"
    align="center"
    justify="center"
    minW={route.title.length * LETTER + spacing.s32}
    borderRadius="r50"
    bg={focused ? 'singletons.white' : 'transparent'}
  >
    {route.icon && <Image source={route.icon} width={16} height={16} cachePolicy="memory-disk" />}
    <Text
      fontWeight="heavy"
      numberOfLines={1}
      m={0}
      color={focused ? 'primary.base' : 'singletons.white'}
      textTransform={headingCase}
    >
      {route.title}
    </Text>
  </Row>
);

interface Props extends ComponentProps<typeof TabBar<TrendingTab>> {
  groups: LinkDataFragment[];
}

/**
 * `groups` is taken out so that it does not reach `TabBar`. The other props are spread first, so
 * that the settings after them win.
 */
export function TabViewTabBar({ groups, ...props }: Props) {
  const { primary, pressable } = useTheme().colors;
  return (
    <>
      <Box bg="primary.base">
        <TabBar
          {...props}
          scrollEnabled
          options={Object.fromEntries(props.navigationState.routes.map(({ key }) => [key, { label: RenderLabel }]))}
          tabStyle={{ width: 'auto', minHeight: spacing.s64, paddingHorizontal: spacing.s4 }}
          contentContainerStyle={{ paddingHorizontal: spacing.s12 }}
          renderIndicator={() => null}
          pressOpacity={0.5}
          android_ripple={{ color: pressable.ripple }}
          style={{ backgroundColor: primary.base, height: spacing.s64, elevation: 0, boxShadow: 'none' }}
        />
      </Box>
      <GroupList data={groups} />
    </>
  );
}
