import { useKeyboardAvoidance } from 'core-hooks';
import type { StackName } from 'core-navigation';
import { spacing } from 'core-theme';
import { AlphabetFlashList, Box, LinkCheckBox, ManageMyBrands, testID } from 'core-ui';

import { FilterContent } from '../FilterContent';
import type { FilterItem } from '../Items/FilterItemsList';
import { readItems } from '../Items/Items';
import { useChoice, useOpenFilter } from '../useOpenFilter';

/** Of the saved brands above the letters. */
const HEADER_HEIGHT = 155;

function FilterManufacturerList({ data, stack, type }: { data: FilterItem[]; stack: StackName; type: string }) {
  const { values, isChosen, choose } = useChoice(stack, type);
  const hasSaved = stack !== 'Outfits';
  return (
    <AlphabetFlashList
      data={data}
      extraData={values}
      listHeaderHeight={hasSaved ? HEADER_HEIGHT : 0}
      ListHeaderComponent={hasSaved ? <ManageMyBrands stack={stack} supported={data.map(({ id }) => id)} /> : undefined}
      renderItem={({ item: { id, name }, index }) => (
        <Box wide bg="surface.light" pr="s24">
          <LinkCheckBox
            title={name}
            selected={isChosen({ value: id })}
            onPress={choose({ value: id })}
            testID={testID.filters.filterItem(type, index)}
          />
        </Box>
      )}
      contentContainerStyle={{ paddingBottom: spacing.s16 }}
    />
  );
}

/** The brands of a listing, from A to Z. */
export function Manufacturer() {
  const { query, filter, stack, type } = useOpenFilter();
  useKeyboardAvoidance();
  const brands = filter && readItems(filter);
  return (
    <Box flex={1} bg="backgroundLight">
      <FilterContent
        query={query}
        content={brands?.length ? brands : undefined}
        missing={`FilterItems: filterItems is undefined for type ${type}`}
      >
        {(data) => <FilterManufacturerList data={data} stack={stack} type={type} />}
      </FilterContent>
    </Box>
  );
}
