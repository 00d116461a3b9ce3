import { FlashList } from '@shopify/flash-list';
import { useNavigationFooterHeight } from 'core-hooks';
import { createSaveMySizeKey, type SavedSize, useSaveMySizesStore } from 'core-stores';
import { spacing } from 'core-theme';
import { Link, Svg } from 'core-ui';
import { compositionKey } from 'core-utils';

function SizeHeart({ size }: { size: SavedSize }) {
  const isActive = useSaveMySizesStore(({ sizes }) => sizes.has(createSaveMySizeKey(size)));
  const isFilled = useSaveMySizesStore(({ initialSizes }) => initialSizes !== null);
  const { setSize, removeSize } = useSaveMySizesStore.getState();
  return (
    <Link
      title={size.value}
      justify="flex-start"
      spacingX="s16"
      pressable="color"
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isActive }}
      isDisabled={!isFilled}
      onPress={() => (isActive ? removeSize(size) : setSize(size))}
      accessoryLeft={
        <Svg
          name="hearth-small"
          color={isActive ? 'status.error' : 'primary.base'}
          fillRule={isActive ? 'nonzero' : 'evenodd'}
        />
      }
    />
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
