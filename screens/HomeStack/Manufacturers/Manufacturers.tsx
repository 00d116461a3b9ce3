/*
 * Shows the shop's brands as an alphabetical list and opens the listing of the brand that is
 * pressed. `Loaded` hands the brands over once the query has them, and each row sends its own id
 * on as `brandId`.
 */
import { useBottomTabHeight, useKeyboardAvoidance, useManufacturers, useStackHome } from 'core-hooks';
import { spacing } from 'core-theme';
import { AlphabetFlashList, Box, Link, Loaded, Screen } from 'core-ui';

function ManufacturersItem({ name, id }: { name: string; id: string }) {
  const { goListingBrands } = useStackHome();
  return (
    <Box wide pl="s16" pr={25}>
      <Link
        title={name}
        justify="flex-start"
        pressable="color"
        spacingX="s0"
        onPress={() => goListingBrands({ brandId: id })}
      />
    </Box>
  );
}

/** Every brand of the shop, from A to Z. */
export function Manufacturers() {
  // Added to the list's bottom padding, so that the last brands can scroll clear of the tab bar.
  const { height } = useBottomTabHeight();
  const query = useManufacturers();
  useKeyboardAvoidance();
  return (
    <Screen>
      <Loaded query={query} hideLogo>
        {(brands) => (
          <AlphabetFlashList
            data={brands}
            renderItem={({ item }) => <ManufacturersItem {...item} />}
            contentContainerStyle={{ paddingBottom: height + spacing.s16 }}
          />
        )}
      </Loaded>
    </Screen>
  );
}
