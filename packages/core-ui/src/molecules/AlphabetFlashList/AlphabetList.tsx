import { FlashList, type FlashListProps, type FlashListRef, type ListRenderItemInfo } from '@shopify/flash-list';
import { useKeyboardDismiss } from 'core-hooks';
import { type ComponentType, type ReactElement, type Ref, useEffect, useRef } from 'react';
import Animated, { type SharedValue } from 'react-native-reanimated';

import { BottomSheetFlashList } from '../../atoms/BottomSheet';
import { Box } from '../../atoms/Box';
import { InfoPanelError } from '../InfoPanelError';
import { AlphabetCharacters } from './AlphabetCharacters';
import { AlphabetListItem, AlphabetListSectionHeader } from './AlphabetRows';
import { useAlphabetFlashListState } from './geometry';
import {
  isSectionHeader,
  isSectionItem,
  type Named,
  type SectionHeader,
  type SectionItem,
  type SectionRow,
} from './sections';
import { useGestureHandler } from './useGestureHandler';

type ListProps<Item> = FlashListProps<SectionRow<Item>>;

export interface AlphabetListOptions<Item>
  extends Omit<ListProps<Item>, 'data' | 'renderItem' | 'keyExtractor' | 'onScroll' | 'ref'> {
  renderItem?: (info: ListRenderItemInfo<SectionItem<Item>>) => ReactElement | null;
  renderSectionHeader?: (info: ListRenderItemInfo<SectionHeader>) => ReactElement | null;
  keyExtractor?: (item: SectionItem<Item>, index: number) => string;
  /** Scrolls inside a bottom sheet. */
  isBottomSheet?: boolean;
}

interface Props<Item> extends AlphabetListOptions<Item> {
  sections: SectionRow<Item>[];
  characters: string[];
  search: string;
  onScroll: unknown;
  isAlphabetScrolling: SharedValue<boolean>;
}

// Making a component animated loses that it is a generic one.
type AnimatedList = <Item>(
  props: Omit<ListProps<Item>, 'onScroll'> & { onScroll: unknown; ref?: Ref<FlashListRef<SectionRow<Item>>> },
) => ReactElement;
const animate = (List: unknown) => Animated.createAnimatedComponent(List as ComponentType) as unknown as AnimatedList;
const PlainList = animate(FlashList);
const SheetList = animate(BottomSheetFlashList);

export function AlphabetList<Item extends Named>({
  sections,
  characters,
  search,
  onScroll,
  isAlphabetScrolling,
  renderItem = ({ item }) => <AlphabetListItem {...item} />,
  renderSectionHeader = ({ item }) => <AlphabetListSectionHeader {...item} />,
  keyExtractor,
  isBottomSheet = false,
  ...props
}: Props<Item>) {
  const options = useAlphabetFlashListState();
  const dismissKeyboard = useKeyboardDismiss();
  const list = useRef<FlashListRef<SectionRow<Item>>>(null);
  const { stickyHeaderIndices, gesture, onRailLayout } = useGestureHandler({
    characters,
    sections,
    ref: list,
    isAlphabetScrolling,
    options,
  });
  const List = isBottomSheet ? SheetList : PlainList;

  // What a new search finds begins at the top. A list that is seen again has searched for nothing new.
  const found = useRef(search);
  useEffect(() => {
    if (found.current === search) return;
    found.current = search;
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [search]);

  return (
    <>
      <Box flex={1} zIndex="z1">
        <List<Item>
          ref={list}
          data={sections}
          keyExtractor={(row, index) => {
            if (isSectionHeader(row)) return `section-header-${row.character}`;
            return (isSectionItem(row) && keyExtractor?.(row, index)) || `item-${index}`;
          }}
          renderItem={(info) => {
            const { item } = info;
            if (isSectionHeader(item)) return renderSectionHeader({ ...info, item });
            return isSectionItem(item) ? renderItem({ ...info, item }) : null;
          }}
          getItemType={(row) => row.type}
          showsVerticalScrollIndicator={false}
          showsHorizontalScrollIndicator={false}
          stickyHeaderIndices={stickyHeaderIndices}
          maintainVisibleContentPosition={{ disabled: true }}
          scrollEventThrottle={16}
          onScroll={onScroll}
          onMomentumScrollBegin={dismissKeyboard}
          onResponderMove={dismissKeyboard}
          ListEmptyComponent={<InfoPanelError type="empty-listing" hideLogo />}
          keyboardShouldPersistTaps="handled"
          {...props}
        />
      </Box>
      <AlphabetCharacters characters={characters} gesture={gesture} onLayout={onRailLayout} />
    </>
  );
}
