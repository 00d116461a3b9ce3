/*
 * Shows the tab controls one below the other with sample data: a tab view with its bar, `Tabs`,
 * and two segmented controls. The page of the tab view and the choices of the segmented controls
 * are kept in state, while `Tabs` follows a shared value that a tap animates.
 */
import { createRef, useState } from 'react';
import type { View } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { TabView } from 'react-native-tab-view';

import { Box } from '../../atoms/Box';
import { Center } from '../../atoms/Center';
import { Svg } from '../../atoms/Svg';
import { Text } from '../../atoms/Text';
import { SegmentedControl } from '../SegmentedControl';
import { Tabs } from '../Tabs';
import { TabViewTabBar } from './TabViewTabBar';

const routes = ['EU', 'UK', 'US', 'Centimetres'].map((title) => ({ key: title, title }));
/**
 * Created once outside the component, so the refs stay the same from render to render.
 */
const tabs = ['Women', 'Men', 'Kids'].map((title) => ({ title, ref: createRef<View>() }));
/**
 * The icon path doubles as the id, so `carrier` holds that path after a pick. The indexes are 0
 * and 1, and the entry added below goes on with 2.
 */
const carriers = ['/img/icon/courier.svg', '/img/icon/dpd.svg'].map((icon, index) => ({ id: icon, index, icon }));

export default function TabBars() {
  const [index, setIndex] = useState(0);
  const [carrier, setCarrier] = useState('all');
  const [shape, setShape] = useState('player');
  // No pager moves this value here, so a tap plays its part with 390 per tab: the tab at place 2
  // ends at 780.
  const scrollX = useSharedValue(0);
  return (
    <Box gap="s24" mx={-16}>
      <Box h={140}>
        <TabView
          navigationState={{ index, routes }}
          onIndexChange={setIndex}
          renderTabBar={TabViewTabBar}
          renderScene={({ route }) => (
            <Center flex={1}>
              <Text>{route.title}</Text>
            </Center>
          )}
        />
      </Box>
      <Tabs
        data={tabs}
        scrollX={scrollX}
        onItemPress={(place) => scrollX.set(withTiming(place * 390))}
        tabWidth={110}
      />
      <Box px="s8" gap="s24">
        <SegmentedControl
          options={[...carriers, { id: 'all', index: 2, title: 'Total' }]}
          initialOption={carrier}
          onChange={setCarrier}
        />
        <SegmentedControl
          directory="row"
          fontSize="xs"
          options={[
            { id: 'player', index: 0, title: 'Player', icon: <Svg name="profile-light" color="primary.base" /> },
            { id: 'custom', index: 1, title: 'Your own name', icon: <Svg name="hand" /> },
          ]}
          initialOption={shape}
          onChange={setShape}
        />
      </Box>
    </Box>
  );
}
