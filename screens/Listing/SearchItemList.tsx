/*
 * Shows what a search found besides products: one horizontal row of chips per section, then the
 * heading under which the products follow. SearchItemList hands each chip the type of its section
 * and the stack it stands in. On a press the stack picks the tab's navigation and the type picks
 * the brand or the category listing, with the chip's id as the parameter.
 */
import type { SearchItemDataFragment } from 'core-api';
import { useStackHome, useStackShopping, useTranslation } from 'core-hooks';
import type { StackName } from 'core-navigation';
import { duration } from 'core-theme';
import { Box, HorizontalList, PressableScale, Surface, Text } from 'core-ui';
import { compositionKey, Logger } from 'core-utils';

export interface SearchItemSection {
  title: string;
  /**
   * Doubles as the React key of the section's row, so data should hold no more than one section of
   * each type.
   */
  type: 'brand' | 'category';
  data: readonly SearchItemDataFragment[];
}

interface ItemProps extends Pick<SearchItemSection, 'type'> {
  item: SearchItemDataFragment;
  stack: StackName;
}

/** Leaves the search for a listing of its tab, which has filters of its own. */
function SearchItemListItem({ item: { id, name }, type, stack }: ItemProps) {
  // Both hooks run on each render, whichever stack is given, because hooks can't be called
  // conditionally or from the press handler. Partial makes the lookup of any other stack
  // undefined, which open has to deal with.
  const tabs: Partial<
    Record<StackName, Pick<ReturnType<typeof useStackHome>, 'goListingBrands' | 'goListingCategories'>>
  > = {
    HomeSearch: useStackHome(),
    ShoppingSearch: useStackShopping(),
  };

  function open() {
    // A chip without an id, or in a stack that tabs doesn't list, reports to Sentry and stays
    // where it is.
    if (!id) return Logger.sentry.captureMessage('SearchItemListItem - Id is undefined');
    const tab = tabs[stack];
    if (!tab) return Logger.sentry.captureMessage('SearchItemListItem - Action not handled');
    if (type === 'brand') tab.goListingBrands({ brandId: id });
    else tab.goListingCategories({ categoryId: id });
  }

  return (
    <PressableScale onPress={open} unstable_pressDelay={duration.d50} mr="s8">
      <Surface>
        <Box px="s10" py="s6">
          <Text fontSize="2xs" fontWeight="heavy" color="textBody" lineHeight="s18" textAlign="center" m={0}>
            {name}
          </Text>
        </Box>
      </Surface>
    </PressableScale>
  );
}

const Title = ({ children }: { children: string }) => (
  <Text px="s16" fontWeight="medium" color="textBody">
    {children}
  </Text>
);

/**
 * The id can be missing, as open allows for, so the position goes into the key as well.
 */
const getKey = ({ id }: SearchItemDataFragment, index: number) => compositionKey(id, index);

interface Props {
  data: SearchItemSection[];
  stack: StackName;
}

/** Stands above the products that a search has found. */
export function SearchItemList({ data, stack }: Props) {
  const { t } = useTranslation();
  return (
    <Box gap="s20" pb="s10">
      {data.map(({ title, type, data: items }) => (
        <Box key={type} gap="s10">
          <Title>{title}</Title>
          <HorizontalList
            data={items}
            keyExtractor={getKey}
            renderItem={({ item }) => <SearchItemListItem item={item} type={type} stack={stack} />}
          />
        </Box>
      ))}
      <Title>{t('screens.search.products')}</Title>
    </Box>
  );
}
