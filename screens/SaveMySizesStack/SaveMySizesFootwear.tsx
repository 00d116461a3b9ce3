/*
 * Shows the sizes of the kind named by the route's id in tabs, one for each sizing system that has
 * sizes, with a heart beside each size.
 */
import { useParams } from 'core-hooks';
import { Device } from 'core-theme';
import { InfoPanelError, Link, TabViewTabBar } from 'core-ui';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { TabView } from 'react-native-tab-view';

import { SizeHearts } from './SizeHearts';
import { SizesLoaded } from './SizesLoaded';
import { createSizeGroups } from './sizeRows';

const LazyPlaceholder = () => (Device.isApple ? <Link.Skeletons length={6} /> : null);

function SizeFootwearTabs({ groups }: { groups: ReturnType<typeof createSizeGroups> }) {
  const { width } = useWindowDimensions();
  // Position in groups, starting with the first system; the tab view reports a change back here.
  const [index, setIndex] = useState(0);
  return (
    <TabView
      navigationState={{ index, routes: groups.map(({ name, sizes }) => ({ key: name, title: name, sizes })) }}
      onIndexChange={setIndex}
      renderTabBar={TabViewTabBar}
      renderScene={({ route }) => <SizeHearts sizes={route.sizes} />}
      renderLazyPlaceholder={LazyPlaceholder}
      initialLayout={{ width }}
      swipeEnabled={false}
      lazy
    />
  );
}

/** Shoe sizes, in the system that the customer knows theirs by. */
export function SaveMySizesFootwear() {
  const { id } = useParams('SaveMySizesFootwear');
  return (
    <SizesLoaded>
      {(catalogue) => {
        // An unknown id or a kind without usable groups gives an empty list, so the tabs are never
        // built without a route.
        const groups = createSizeGroups(catalogue, id);
        return groups.length > 0 ? (
          <SizeFootwearTabs groups={groups} />
        ) : (
          <InfoPanelError type="empty-listing" hideLogo />
        );
      }}
    </SizesLoaded>
  );
}
