import { useBottomTabStore } from 'core-stores';
import { Device } from 'core-theme';
import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type SetVisibility = ReturnType<typeof useBottomTabStore.getState>['setVisibility'];
type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

function followScrolling(setVisibility: SetVisibility) {
  let isUp = false;
  let lastOffset = 0;
  let hasScrolled = false;
  let isFlung = false;
  const follow = () => setVisibility(isUp ? 'visible' : 'scrolling');

  return {
    onScroll: ({ nativeEvent }: ScrollEvent) => {
      const offset = nativeEvent.contentOffset.y;
      hasScrolled = true;
      isUp = offset < lastOffset;
      lastOffset = offset;
      if (isUp) setVisibility('visible');
    },
    onResponderMove: () => {
      if (hasScrolled) follow();
    },
    onMomentumScrollBegin: () => {
      isFlung = true;
      follow();
    },
    onMomentumScrollEnd: () => {
      isFlung = false;
      hasScrolled = false;
      setVisibility('visible');
    },
    onResponderEnd: () => {
      hasScrolled = false;
      if (!isFlung) setVisibility('visible');
    },
  };
}

type Handlers = ReturnType<typeof followScrolling>;

const ignore = () => undefined;
const ignoreScrolling: Handlers = {
  onScroll: ignore,
  onResponderMove: ignore,
  onMomentumScrollBegin: ignore,
  onMomentumScrollEnd: ignore,
  onResponderEnd: ignore,
};

/** Spread onto a list, it hides the tab bar while the list scrolls down. Only Apple's phones do that. */
export function useBottomTabVisibility() {
  const setVisibility = useBottomTabStore.use.setVisibility();
  const [handlers] = useState(() => (Device.isApple ? followScrolling(setVisibility) : ignoreScrolling));
  return handlers;
}
