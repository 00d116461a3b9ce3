/*
 * Shows the sizes in a bottom sheet, with one list for each tab. The tabs are made from the size
 * groups, and a scene finds its sizes by using its route's key in the same map. The current tab is
 * the only state held here; the picked size and whether the sheet is open belong to the caller.
 */
import type { ProductSize, SizeGroups } from 'core-hooks';
import { Device } from 'core-theme';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { TabView } from 'react-native-tab-view';

import { BottomSheetModal } from '../../atoms/BottomSheet';
import { TabViewTabBar } from '../TabViewTabBar';
import { LazyPlaceholder } from './LazyPlaceholder';
import { PickerList } from './PickerList';
import { useCreateTabs } from './useCreateTabs';

interface Props {
  sizes: SizeGroups;
  isOpen: boolean;
  selectedSizeId?: string | null;
  /**
   * A pick doesn't close the sheet by itself: the caller does that through isOpen.
   */
  onPick: (size: ProductSize) => void;
  onDismiss: () => void;
}

/** The sheet of sizes, with a tab for each size system. */
export function Picker({ sizes, isOpen, selectedSizeId, onPick, onDismiss }: Props) {
  // Gives the tab view a width for its first render, before it has measured itself.
  const { width } = useWindowDimensions();
  // Outlives a change of sizes, so it is clamped where it is used. With index 2 and two systems
  // left, the tab at 1 is shown; with no systems it is 0.
  const [index, setIndex] = useState(0);
  const routes = useCreateTabs(sizes);
  return (
    <BottomSheetModal
      isOpen={isOpen}
      snapPoints={['50%', '90%']}
      enablePanDownToClose
      enableOverDrag
      enableContentPanningGesture
      enableHandlePanningGesture
      handleComponent={null}
      onDismiss={onDismiss}
    >
      <TabView
        // Another product can have fewer systems.
        navigationState={{ index: Math.min(index, Math.max(routes.length - 1, 0)), routes }}
        onIndexChange={setIndex}
        renderTabBar={TabViewTabBar}
        renderScene={({ route }) => (
          <PickerList
            sizes={sizes.get(route.key) ?? []}
            showFullName={routes.length > 1}
            selectedSizeId={selectedSizeId}
            onPick={onPick}
          />
        )}
        initialLayout={{ width }}
        lazy
        renderLazyPlaceholder={Device.isApple ? LazyPlaceholder : undefined}
      />
    </BottomSheetModal>
  );
}
