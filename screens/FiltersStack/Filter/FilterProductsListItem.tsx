import { type FilterLinkVariant, type FilterSizeMode, useStackFilter } from 'core-hooks';
import type { FilterBarState } from 'core-navigation';
import { Box, Counter, Link, Svg, testID } from 'core-ui';

interface Props {
  title: string;
  type: string;
  variant: FilterLinkVariant | 'sort-by';
  mode: FilterSizeMode;
  listing: FilterBarState;
  /** How many values are chosen. */
  count?: number;
}

export function FilterProductsListItem({ title, type, variant, mode, listing, count = 0 }: Props) {
  const goFilter = useStackFilter();
  return (
    <Box bg="surface.light">
      <Link
        title={title}
        spacingX="s16"
        pressable="color"
        onPress={() => goFilter({ ...listing, mode, title, type, variant })}
        accessoryRight={<Svg name="arrow-right" color="textSecondary" />}
        testID={testID.filters.filter(type)}
      >
        {count > 0 && (
          <Box ml="s8" mb="s2">
            <Counter count={count} />
          </Box>
        )}
      </Link>
    </Box>
  );
}
