import { useFocusEffect } from '@react-navigation/native';
import { useLatest } from 'core-hooks';
import { duration } from 'core-theme';
import { compositionKey } from 'core-utils';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { ViewToken } from 'react-native';

import type { HomeSection } from './sectionBuilder';

/** Counted within their type: a section that appears above changes no other row's key, and so builds none anew. */
export const getKeys = (sections: readonly HomeSection[]) =>
  sections.map(({ type }, index) =>
    compositionKey(type, sections.slice(0, index).filter((section) => section.type === type).length),
  );

/** Leaves out what would push apart two rows that are in sight. */
export function holdBack(sections: HomeSection[], shown: readonly HomeSection[], keysInSight: readonly string[]) {
  const keys = getKeys(sections);
  const shownKeys = new Set(getKeys(shown));
  const isShown = (key: string) => shownKeys.has(key);
  return sections.filter((_, index) => {
    const above = keys.slice(0, index).reverse().find(isShown);
    const below = keys.slice(index).find(isShown);
    const isPushing = above && below && keysInSight.includes(above) && keysInSight.includes(below);
    return below === keys[index] || !isPushing;
  });
}

const isSame = (one: readonly unknown[], other: readonly unknown[]) =>
  one.length === other.length && one.every((entry, index) => entry === other[index]);

const IN_SIGHT = { viewAreaCoveragePercentThreshold: 0, minimumViewTime: 0 };

/**
 * Sections that come late move nothing that the shopper looks at. Above the screen the list makes up for them, which it
 * can only do while it is seen: what changes beneath another screen is drawn after the return.
 */
export function useSteadySections(sections: HomeSection[]) {
  const [shown, setShown] = useState(sections);
  const keysInSight = useRef<string[]>([]);
  const isCovered = useRef(false);
  const isHolding = useRef(false);

  const settle = useCallback(() => {
    isCovered.current = false;
    setShown((last) => {
      const next = holdBack(sections, last, keysInSight.current);
      return isSame(last, next) ? last : next;
    });
  }, [sections]);
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(settle, isCovered.current ? duration.d350 : 0);
      return () => clearTimeout(timer);
    }, [settle]),
  );
  useFocusEffect(
    useCallback(
      () => () => {
        isCovered.current = true;
      },
      [],
    ),
  );

  useEffect(() => {
    isHolding.current = shown.length < sections.length;
  }, [shown, sections]);

  const settleAgain = useLatest(settle);
  const [inSight] = useState(() => ({
    viewabilityConfig: IN_SIGHT,
    onViewableItemsChanged: ({ viewableItems }: { viewableItems: ViewToken[] }) => {
      if (isCovered.current) return;
      keysInSight.current = viewableItems.map(({ key }) => key);
      // What is held back gets another chance with each move.
      if (isHolding.current) settleAgain();
    },
  }));
  return { shown, inSight };
}
