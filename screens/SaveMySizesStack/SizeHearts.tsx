/*
 * Draws a list of sizes as hearts that add to or remove from the shared choice, which is sent only
 * when the editor is saved.
 */
import { FlashList } from '@shopify/flash-list';
import { useNavigationFooterHeight } from 'core-hooks';
import { createSaveMySizeKey, type SavedSize, useSaveMySizesStore } from 'core-stores';
import { spacing } from 'core-theme';
import { Box, LinkHeart } from 'core-ui';
import { compositionKey } from 'core-utils';

function SizeHeart({ size }: { size: SavedSize }) {
  // Looked up by a key made from the size, so a saved size and the catalogue's own object for it
  // needn't be the same object.
  const isActive = useSaveMySizesStore(({ sizes }) => sizes.has(createSaveMySizeKey(size)));
  // Null means that the saved sizes haven't arrived yet; a customer without saved sizes still
  // counts as filled.
  const isFilled = useSaveMySizesStore(({ initialSizes }) => initialSizes !== null);
  const { setSize, removeSize } = useSaveMySizesStore.getState();
  return (
    <Box bg="surface.light">
      <LinkHeart
        title={size.value}
        isActive={isActive}
        isDisabled={!isFilled}
        onPress={() => (isActive ? removeSize(size) : setSize(size))}
      />
    </Box>
  );
}

/** Sizes, each with a heart. */
export function SizeHearts({ sizes }: { sizes: SavedSize[] }) {
  const { size: footer } = useNavigationFooterHeight();
  return (
    <FlashList
      data={sizes}
      keyExtractor={({ value }, index) => compositionKey(value, index)}
      renderItem={({ item }) => <SizeHeart size={item} />}
      alwaysBounceVertical={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: spacing.s36 + footer }}
    />
  );
}
