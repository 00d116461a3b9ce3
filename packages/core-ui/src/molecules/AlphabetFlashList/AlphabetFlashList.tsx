import { useSearchBarVisibility } from 'core-hooks';

import { Box } from '../../atoms/Box';
import { AlphabetList, type AlphabetListOptions } from './AlphabetList';
import { AlphabetSearch } from './AlphabetSearch';
import { AlphabetFlashListProvider, type Geometry } from './geometry';
import type { Named } from './sections';
import { useCreateSections } from './useCreateSections';

interface ListProps<Item> extends AlphabetListOptions<Item> {
  data: readonly Item[];
  /** Whether the search bar slides away while the list scrolls down. */
  isSearchAnimated?: boolean;
  /** The shopper is done with searching. */
  onDismiss?: () => void;
}

export type AlphabetListProps<Item extends Named = Named> = ListProps<Item> & Partial<Geometry>;

function List<Item extends Named>({ data, isSearchAnimated, onDismiss, ...props }: ListProps<Item>) {
  const { sections, characters, search, setSearch } = useCreateSections({ data });
  const { onScroll, isSearchBarVisible, isScrolling } = useSearchBarVisibility();
  return (
    // The search bar slides out at the top and must not cover what stands above the list.
    <Box flex={1} overflow="hidden">
      <AlphabetSearch
        isSearchBarVisible={isSearchBarVisible}
        search={search}
        setSearch={setSearch}
        onDismiss={onDismiss}
        isSearchAnimated={isSearchAnimated}
      />
      <Box flex={1} bg="background">
        <AlphabetList
          sections={sections}
          characters={characters}
          search={search}
          onScroll={onScroll}
          isAlphabetScrolling={isScrolling}
          {...props}
        />
      </Box>
    </Box>
  );
}

/** A long list under its letters, with a search and a rail of letters to jump along. */
export function AlphabetFlashList<Item extends Named>({
  characterHeight,
  sectionItemHeight,
  sectionHeaderHeight,
  listHeaderHeight,
  ...props
}: AlphabetListProps<Item>) {
  return (
    <AlphabetFlashListProvider
      defaultValues={{ characterHeight, sectionItemHeight, sectionHeaderHeight, listHeaderHeight }}
    >
      <List<Item> {...(props as unknown as ListProps<Item>)} />
    </AlphabetFlashListProvider>
  );
}
