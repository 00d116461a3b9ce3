/*
 * Draws the search screen: a field at the top and, below it, suggestions in titled sections.
 * Typing feeds the suggestions, while submitting the text goes a separate way and leads to another
 * screen. The results stay hidden until a timer has run, which gives the field time to settle. An
 * error takes the place of the sections and offers a new try; an answer without suggestions shows
 * an empty listing.
 */
import { useBottomTabHeight, useKeyboardAvoidance, useParams, useSafeGoBack, useTranslation } from 'core-hooks';
import type { StackName } from 'core-navigation';
import { Device, duration, spacing } from 'core-theme';
import { ABox, Box, InfoPanelError, SearchBar, StatusBar, Text } from 'core-ui';
import { compositionKey } from 'core-utils';
import { useEffect, useState } from 'react';
import { SectionList } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SearchSectionListItem } from './SearchSectionListItem';
import type { SuggestionSection } from './suggestions';
import { useSubmit } from './useSubmit';
import { useSuggest } from './useSuggest';

/** The field slides up from where the shopping tab has it, and the list follows. */
function useEntrance(isAnimated: boolean) {
  // With the animation the field starts lower by the height of the top navigation; without it, it
  // stands at its final offset from the start.
  const offset = useSharedValue(isAnimated ? Device.topNavigationHeight + spacing.s10 : spacing.s10);
  const [isRevealed, setIsRevealed] = useState(false);
  useEffect(() => {
    if (isAnimated) {
      // The shared value is animated outside React's state, so the slide causes no renders.
      offset.set(withDelay(duration.d200, withTiming(spacing.s10, { duration: duration.d250, easing: Easing.linear })));
    }
    // The list appears after 650 ms with the slide and after 500 ms without. The time is fixed and
    // not tied to the end of the animation, so a longer slide needs a longer timer.
    const timer = setTimeout(() => setIsRevealed(true), isAnimated ? 650 : 500);
    // Without this the timer would outlive the screen, and a change of isAnimated would leave two
    // of them running.
    return () => clearTimeout(timer);
  }, [isAnimated, offset]);
  const style = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  return { isRevealed, style };
}

function SearchSectionList({ data, stack }: { data: SuggestionSection[]; stack: StackName }) {
  const { t } = useTranslation();
  return (
    <SectionList
      sections={data}
      keyExtractor={({ id }, index) => (id ? compositionKey(id, index) : String(index))}
      renderSectionHeader={({ section: { title } }) => (
        <Box wide bg="background" py="s16">
          <Text fontSize="xs" fontWeight="medium" color="textBody" accessibilityRole="header" m={0}>
            {t(title)}
          </Text>
        </Box>
      )}
      renderItem={({ item, index }) => <SearchSectionListItem {...item} index={index} stack={stack} />}
      stickySectionHeadersEnabled
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      keyboardDismissMode="on-drag"
      contentContainerStyle={{ paddingHorizontal: spacing.s16, paddingBottom: spacing.s32 }}
    />
  );
}

/** Finds products, brands, categories and releases while the shopper types. */
export function Search() {
  // Opened without parameters, the screen acts as the home tab's search and doesn't slide.
  const { stack = 'HomeSearch', animated = false } = useParams('TrovanaSearch');
  const { top } = useSafeAreaInsets();
  const { height } = useBottomTabHeight();
  const goBack = useSafeGoBack();
  const { isRevealed, style } = useEntrance(animated);
  const { searchValue, onSearch, data, error, isLoading, isFound, refetch } = useSuggest();
  // A running submit shows in the field in the same way as loading suggestions.
  const [submit, isSubmitting] = useSubmit(stack);
  useKeyboardAvoidance();

  return (
    <Box flex={1} bg="background" pt={top}>
      <StatusBar />
      <ABox wide px="s16" style={style}>
        <SearchBar
          searchValue={searchValue}
          onSearch={onSearch}
          autoFocus
          defaultIsFocused
          isLoading={isLoading || isSubmitting}
          onCancel={goBack}
          onSubmitEditing={() => submit(searchValue)}
        />
      </ABox>
      {isRevealed && !error && (
        <Box flex={1} pt="s16" mb={height}>
          {isFound && data.length === 0 ? (
            <InfoPanelError type="empty-listing" hideLogo />
          ) : (
            <SearchSectionList data={data} stack={stack} />
          )}
        </Box>
      )}
      {error && !isLoading && (
        <Box pt="s32">
          <InfoPanelError error={error} onPress={refetch} />
        </Box>
      )}
    </Box>
  );
}
