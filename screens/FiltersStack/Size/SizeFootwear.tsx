import { useParams } from 'core-hooks';
import type { StackName } from 'core-navigation';
import { Device } from 'core-theme';
import { Box, Link, TabViewTabBar } from 'core-ui';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { TabView } from 'react-native-tab-view';

import { readCollections } from '../Collections/Collections';
import { FilterContent } from '../FilterContent';
import { useOpenFilter } from '../useOpenFilter';
import { FilterSizeList } from './FilterSizeList';
import { createSizeTabs, type SizeTab } from './sizes';

const LazyPlaceholder = () => (Device.isApple ? <Link.Skeletons length={10} /> : null);

function FilterSizeFootwearSelect({ tabs, stack, type }: { tabs: SizeTab[]; stack: StackName; type: string }) {
  const { width } = useWindowDimensions();
  const [index, setIndex] = useState(0);
  return (
    <TabView
      navigationState={{ index: Math.min(index, tabs.length - 1), routes: tabs }}
      onIndexChange={setIndex}
      renderTabBar={TabViewTabBar}
      renderScene={({ route }) => (
        <FilterSizeList
          sizes={route.sizes.map((size) => ({ title: `${size.name} ${size.value}`, size }))}
          stack={stack}
          type={type}
        />
      )}
      renderLazyPlaceholder={LazyPlaceholder}
      initialLayout={{ width }}
      swipeEnabled={false}
      lazy
    />
  );
}

/** Shoe sizes, in the system that the shopper knows theirs by. */
export function SizeFootwear() {
  const { sizeType = 'footwear' } = useParams('FilterSizeFootwear');
  const { query, filter, stack, type } = useOpenFilter();
  const tabs = filter && createSizeTabs(readCollections(filter).filter((collection) => collection.type === sizeType));
  return (
    <Box flex={1} bg="backgroundLight">
      <FilterContent
        query={query}
        content={tabs?.length ? tabs : undefined}
        missing={`FilterSizeFootwear: collections is undefined for type ${type} and sizeType ${sizeType}`}
      >
        {(shown) => <FilterSizeFootwearSelect tabs={shown} stack={stack} type={type} />}
      </FilterContent>
    </Box>
  );
}
