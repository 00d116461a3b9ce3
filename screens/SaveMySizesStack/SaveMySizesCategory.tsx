/*
 * Lists the kinds of sizes, each with the number chosen, and leads to the screen where the sizes
 * of that kind are picked. The rows are built from the catalogue, the sizes saved at the opening
 * and the current choice: the saved ones decide the order, the chosen ones the counts. Title rows
 * are mixed in with the kinds and stick to the top while scrolling.
 */
import { FlashList } from '@shopify/flash-list';
import { useNavigationFooterHeight, useStackSaveMySizes, useTranslation } from 'core-hooks';
import { useSaveMySizesStore } from 'core-stores';
import { spacing } from 'core-theme';
import { Box, Divider, InfoPanelError, LinkCount, Row, Text } from 'core-ui';

import { SizesLoaded } from './SizesLoaded';
import { createSizeRows } from './sizeRows';

function SaveMySizesCategoryItem({ id, title, count }: { id: string; title: string; count: number }) {
  const { goMySizesFootwear, goMySizesItems } = useStackSaveMySizes();
  // Footwear gets the screen with a tab for each sizing system; the other kinds show their sizes
  // in one list.
  const go = id === 'footwear' ? goMySizesFootwear : goMySizesItems;
  return <LinkCount title={title} count={count} onPress={() => go({ id })} />;
}

const SaveMySizesCategoryTitle = ({ title }: { title: string }) => (
  <Box bg="backgroundLight">
    <Text fontWeight="heavy" textTransform="uppercase" m={0} px="s16" pt="s24" pb="s16" accessibilityRole="header">
      {title}
    </Text>
    <Divider />
  </Box>
);

const Line = () => (
  <Box flex={1}>
    <Divider />
  </Box>
);

const SaveMySizesCategoryTitleInActive = ({ title }: { title: string }) => (
  <Box bg="backgroundLight">
    <Row align="center" gap="s12" px="s16" py="s24">
      <Line />
      <Text fontSize="2xs" textTransform="uppercase" m={0} accessibilityRole="header">
        {title}
      </Text>
      <Line />
    </Row>
    <Divider />
  </Box>
);

/** The kinds of sizes that there are. */
export function SaveMySizesCategory() {
  const { t } = useTranslation();
  const { size } = useNavigationFooterHeight();
  const chosen = useSaveMySizesStore.use.sizes();
  // Those of the opening: the list doesn't jump when the new ones are saved.
  const saved = useSaveMySizesStore.use.initialSizes();
  return (
    <SizesLoaded>
      {(catalogue) => {
        // Until the store is filled, saved is null, so no kind counts as the customer's own and
        // one title heads them all. Both iterators are made anew in each render, as an iterator
        // can be run through just once.
        const rows = createSizeRows(catalogue, saved?.values() ?? [], chosen.values());
        return (
          <FlashList
            data={rows}
            getItemType={({ type }) => type}
            keyExtractor={(row) => ('id' in row ? row.id : row.type)}
            renderItem={({ item }) => {
              // Kinds carry an id and titles don't, which also picks the key and the sticky rows.
              if ('id' in item) return <SaveMySizesCategoryItem {...item} />;
              return item.type === 'title' ? (
                <SaveMySizesCategoryTitle title={t('general.mySizes')} />
              ) : (
                <SaveMySizesCategoryTitleInActive title={t('screens.mySizes.other')} />
              );
            }}
            stickyHeaderIndices={rows.flatMap((row, index) => ('id' in row ? [] : [index]))}
            ListEmptyComponent={<InfoPanelError type="empty-listing" hideLogo />}
            alwaysBounceVertical={false}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={{ paddingBottom: spacing.s36 + size }}
          />
        );
      }}
    </SizesLoaded>
  );
}
