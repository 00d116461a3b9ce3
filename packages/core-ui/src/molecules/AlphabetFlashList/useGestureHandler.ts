import type { FlashListRef } from '@shopify/flash-list';
import { Haptics } from 'core-services';
import { type RefObject, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import type { SharedValue } from 'react-native-reanimated';

import type { Geometry } from './geometry';
import { isSectionHeader, type SectionRow } from './sections';

interface Options<Item> {
  characters: readonly string[];
  sections: readonly SectionRow<Item>[];
  ref: RefObject<FlashListRef<SectionRow<Item>> | null>;
  /** Keeps the search bar as it is while the rail scrolls the list. */
  isAlphabetScrolling: SharedValue<boolean>;
  options: Geometry;
}

/** A finger on the letter rail takes the list to the letter beneath it. */
export function useGestureHandler<Item>({ characters, sections, ref, isAlphabetScrolling, options }: Options<Item>) {
  const touched = useRef<string>(undefined);
  /** On a small phone it stays the same when a search leaves fewer letters: they share it anew. */
  const railHeight = useRef(options.characterHeight * characters.length);

  const onRailLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    railHeight.current = nativeEvent.layout.height;
  };

  const goTo = ({ y }: { y: number }) => {
    const place = Math.floor((y / railHeight.current) * characters.length);
    const position = Math.min(Math.max(place, 0), characters.length - 1);
    const character = characters[position];
    if (!character || character === touched.current) return;
    touched.current = character;
    Haptics.impactFeedbackLight();
    const index = sections.findIndex((row) => isSectionHeader(row) && row.character === character);
    ref.current?.scrollToIndex({ index, animated: false });
  };

  const gesture = Gesture.Pan()
    .runOnJS(true)
    .minDistance(0)
    .onBegin((event) => {
      isAlphabetScrolling.set(true);
      goTo(event);
    })
    .onUpdate(goTo)
    .onFinalize(() => {
      touched.current = undefined;
      isAlphabetScrolling.set(false);
    });

  const stickyHeaderIndices = sections.flatMap((row, index) => (isSectionHeader(row) ? index : []));
  return { stickyHeaderIndices, gesture, onRailLayout };
}
