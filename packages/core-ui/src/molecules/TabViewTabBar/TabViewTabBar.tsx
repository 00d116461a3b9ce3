/*
 * Dresses the tab bar of react-native-tab-view in the theme's colours and its own labels. The
 * caller's properties are spread first, so the colours and styles set here win; only `tabStyle` is
 * merged with the caller's last. The divider lies over the bottom edge across the full width,
 * beyond the padding around the bar, and lets touches through.
 */
import { Device, headingCase, spacing, useTheme } from 'core-theme';
import type { ComponentProps } from 'react';
import { type Route, TabBar, type TabDescriptor } from 'react-native-tab-view';

import { Box } from '../../atoms/Box';
import { Divider } from '../../atoms/Divider';
import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';

type Props<T extends Route> = ComponentProps<typeof TabBar<T>>;
type Label = NonNullable<TabDescriptor<Route>['label']>;

/**
 * Takes the setting of the whole bar first and returns the function that draws each label. A lone
 * tab may wrap its title, while several are cut off after one line. On Android the weight is the
 * same whether the tab is focused or not.
 */
const drawLabel =
  (isAlone: boolean): Label =>
  ({ route, focused, color }) => (
    <Row flex={1} align="center" justify="center">
      <Text
        wide
        color={color}
        fontWeight={Device.isAndroid || focused ? 'medium' : 'regular'}
        textAlign="center"
        textTransform={headingCase}
        numberOfLines={isAlone ? undefined : 1}
      >
        {route.title}
      </Text>
    </Row>
  );

/** The bar above the pages of a tab view, which gives it all its properties: `renderTabBar={TabViewTabBar}`. */
export function TabViewTabBar<T extends Route>(props: Props<T>) {
  const { primary, textBody, surface, divider, pressable } = useTheme().colors;
  const { routes } = props.navigationState;
  // Put last into each route's options, so it replaces a label given by the caller and leaves the
  // caller's other options alone.
  const label = drawLabel(routes.length === 1);
  return (
    <Box px="s16" bg="surface.light">
      <TabBar
        {...props}
        options={Object.fromEntries(routes.map(({ key }) => [key, { ...props.options?.[key], label }]))}
        // Labels get the width of their tab, or long ones would run out of it.
        tabStyle={[{ alignItems: 'stretch', paddingHorizontal: spacing.s4 }, props.tabStyle]}
        activeColor={primary.base}
        inactiveColor={textBody}
        android_ripple={{ color: pressable.ripple }}
        indicatorStyle={{ backgroundColor: primary.base, height: spacing.s1 }}
        style={{
          backgroundColor: surface.light,
          borderBottomWidth: spacing.s1,
          borderBottomColor: divider.light,
          elevation: 0,
          boxShadow: 'none',
        }}
      />
      <Box absolute left={0} right={0} bottom={0} pointerEvents="none">
        <Divider />
      </Box>
    </Box>
  );
}
