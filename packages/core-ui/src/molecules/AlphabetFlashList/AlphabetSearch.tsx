import { useKeyboardDismiss } from 'core-hooks';
import { spacing } from 'core-theme';
import type { ReactNode } from 'react';
import { type SharedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { ABox, Box } from '../../atoms/Box';
import { SearchInput } from '../../atoms/SearchInput';

export const SEARCH_HEIGHT = spacing.s80;

interface Props {
  isSearchBarVisible: SharedValue<boolean>;
  /** Slides away while the list scrolls down. */
  isSearchAnimated?: boolean;
  search: string;
  setSearch: (text: string) => void;
  onDismiss?: () => void;
}

function AnimatedBox({ isSearchBarVisible, children }: Pick<Props, 'isSearchBarVisible'> & { children: ReactNode }) {
  const slide = useAnimatedStyle(() => ({
    height: withTiming(isSearchBarVisible.get() ? SEARCH_HEIGHT : 0),
    transform: [{ translateY: withTiming(isSearchBarVisible.get() ? 0 : -SEARCH_HEIGHT) }],
  }));
  return (
    <ABox wide style={slide}>
      {children}
    </ABox>
  );
}

function SearchInputContainer({ search, setSearch, isSearchAnimated, onDismiss }: Omit<Props, 'isSearchBarVisible'>) {
  const dismissKeyboard = useKeyboardDismiss();
  const leave = () => {
    dismissKeyboard();
    onDismiss?.();
  };
  return (
    <Box
      absolute
      wide
      h={SEARCH_HEIGHT}
      left="s0"
      right="s0"
      bg="background"
      borderBottomWidth="s1"
      borderBottomColor="divider.light"
    >
      <Box wide tall justify="center">
        <SearchInput searchValue={search} onSearch={setSearch} isAnimated={isSearchAnimated} onCancel={leave} />
      </Box>
    </Box>
  );
}

export const AlphabetSearch = ({ isSearchBarVisible, isSearchAnimated = true, ...props }: Props) =>
  isSearchAnimated ? (
    <AnimatedBox isSearchBarVisible={isSearchBarVisible}>
      <SearchInputContainer isSearchAnimated {...props} />
    </AnimatedBox>
  ) : (
    <Box wide h={SEARCH_HEIGHT}>
      <SearchInputContainer isSearchAnimated={false} {...props} />
    </Box>
  );
