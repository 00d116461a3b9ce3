import { isProductFilterCollectionItem } from 'core-api';
import { useStackFilter, useTranslation } from 'core-hooks';
import { STATIC_FILTERS_KEYS } from 'core-stores';
import { spacing } from 'core-theme';
import { Box, Divider, LinkCount, ManageMySizes, ScrollView, Text } from 'core-ui';

import { readCollections } from '../Collections/Collections';
import { FilterContent } from '../FilterContent';
import { useChoice, useOpenFilter } from '../useOpenFilter';
import { createSizeCategories, type SizeCategory } from './sizes';

const Title = ({ title }: { title: string }) => (
  <Box bg="backgroundLight">
    <Text fontSize="2xs" fontWeight="medium" textTransform="uppercase" m={0} px="s16" pt="s24" pb="s12">
      {title}
    </Text>
    <Divider />
  </Box>
);

function FilterSizeCategoriesList({ data }: { data: SizeCategory[] }) {
  const { filter, listing, stack } = useOpenFilter();
  const goFilter = useStackFilter();
  const { values } = useChoice(stack, STATIC_FILTERS_KEYS.size);
  const title = filter?.name ?? undefined;
  return data.map(({ sizeType, typeName }) => (
    <LinkCount
      key={typeName}
      title={typeName}
      count={values.filter((value) => value.type === sizeType).length}
      onPress={() => goFilter({ ...listing, title, variant: 'size', mode: sizeType })}
    />
  ));
}

/** For listings with several kinds of sizes. */
export function SizeCategories() {
  const { t } = useTranslation();
  const { query, filter, stack, type } = useOpenFilter();
  const collections = filter && readCollections(filter);
  const categories = collections && createSizeCategories(collections);
  const supported = (collections ?? []).flatMap(({ items }) => items ?? []).filter(isProductFilterCollectionItem);
  return (
    <Box flex={1} bg="backgroundLight">
      <ScrollView
        stickyHeaderIndices={categories?.length ? [1] : undefined}
        contentContainerStyle={{ flexGrow: 1, paddingBottom: spacing.s48 }}
      >
        <ManageMySizes stack={stack} supported={supported} />
        {categories?.length ? <Title title={t('screens.search.categories')} /> : null}
        <FilterContent
          query={query}
          content={categories?.length ? categories : undefined}
          missing={`FilterItems: collections is undefined for type ${type}`}
        >
          {(data) => <FilterSizeCategoriesList data={data} />}
        </FilterContent>
      </ScrollView>
    </Box>
  );
}
