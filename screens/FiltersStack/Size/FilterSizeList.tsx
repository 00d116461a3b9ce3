import { FlashList } from '@shopify/flash-list';
import type { StackName } from 'core-navigation';
import type { FilterValue } from 'core-stores';
import { spacing } from 'core-theme';
import { Box, LinkCheckBox, testID } from 'core-ui';
import { compositionKey } from 'core-utils';

import { useChoice } from '../useOpenFilter';

export interface SizeRow {
  title: string;
  size: FilterValue;
}

interface Props {
  sizes: SizeRow[];
  stack: StackName;
  /** The key of the filter. */
  type: string;
}

export function FilterSizeList({ sizes, stack, type }: Props) {
  const { values, isChosen, choose } = useChoice(stack, type);
  return (
    <FlashList
      data={sizes}
      extraData={values}
      keyExtractor={({ size }) => compositionKey(size.name, size.value)}
      renderItem={({ item: { title, size }, index }) => (
        <Box wide bg="surface.light">
          <LinkCheckBox
            title={title}
            selected={isChosen(size)}
            onPress={choose(size)}
            testID={testID.filters.filterItem(size.type ?? type, index)}
          />
        </Box>
      )}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: spacing.s32 }}
    />
  );
}
