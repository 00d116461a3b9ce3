import { useStackHome } from 'core-hooks';
import { Box, PressableOpacity, SearchBar, testID } from 'core-ui';

/** Looks like a search field, and opens the search. No section of the page shows it today. */
export function Search() {
  const { goSearch } = useStackHome();
  return (
    <PressableOpacity opacityStrength="high" cancelable={false} onPress={() => goSearch()} testID={testID.home.search}>
      <Box pointerEvents="none">
        <SearchBar editable={false} isDisabled />
      </Box>
    </PressableOpacity>
  );
}
