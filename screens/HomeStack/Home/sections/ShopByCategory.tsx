import { useStackHome, useTranslation } from 'core-hooks';
import { duration } from 'core-theme';
import { Box, Image, PressableScale, Row, Skeleton, Surface, Text, testID } from 'core-ui';
import { splitArray } from 'core-utils';
import { memo } from 'react';

import type { HomeTile } from '../sectionBuilder';
import { Section } from './Section';

const CategoryTile = memo(function CategoryTile({ id, image, title, index }: HomeTile & { index: number }) {
  const { goListingCategories } = useStackHome();
  return (
    <PressableScale
      flex={1}
      h="s48"
      scaleTo={0.94}
      unstable_pressDelay={duration.d50}
      cancelable={false}
      onPress={() => goListingCategories({ categoryId: id })}
      testID={testID.home.category(index)}
    >
      <Surface>
        <Row h="s46" align="center" gap="s6" pr="s8">
          <Box w="s45" h="s45">
            {image ? <Image source={image} recyclingKey={image} width="s45" height="s45" /> : null}
          </Box>
          <Text flex={1} fontSize="2xs" fontWeight="heavy" numberOfLines={1}>
            {title}
          </Text>
        </Row>
      </Surface>
    </PressableScale>
  );
});

const PLACEHOLDERS = [['a', 'b'], ['c', 'd'], ['e', 'f'], ['g']];

const Placeholder = () => (
  <>
    {PLACEHOLDERS.map((row) => (
      <Row key={row.join()} gap="s8">
        {row.map((tile) => (
          <Skeleton key={tile}>
            <Box flex={1} h="s48" borderRadius="r8" />
          </Skeleton>
        ))}
        {row.length === 1 ? <Box flex={1} /> : null}
      </Row>
    ))}
  </>
);

export function ShopByCategory({ data }: { data: HomeTile[] }) {
  const { t } = useTranslation();
  return (
    <Section title={t('screens.home.shopByCategory')}>
      <Box px="s16" gap="s8">
        {data.length === 0 ? <Placeholder /> : null}
        {splitArray(data, 2).map((row, rowIndex) => (
          <Row key={row[0]?.id} gap="s8">
            {row.map((tile, index) => (
              <CategoryTile key={tile.id} {...tile} index={rowIndex * 2 + index} />
            ))}
            {row.length === 1 ? <Box flex={1} /> : null}
          </Row>
        ))}
      </Box>
    </Section>
  );
}
