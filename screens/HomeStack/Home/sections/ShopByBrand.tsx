import { createPromotion } from 'core-analytics';
import { prefetch, useManufacturersQuery } from 'core-api';
import { useMount, useStackHome, useTranslation, useViewPromotions } from 'core-hooks';
import { Firebase } from 'core-services';
import { duration, spacing } from 'core-theme';
import { Box, Center, HorizontalList, Image, PressableScale, Surface, Text, testID } from 'core-ui';
import { memo } from 'react';
import type { ViewToken } from 'react-native';

import type { HomeTile } from '../sectionBuilder';
import { Section } from './Section';

const GAP = spacing.s14;

/** The page reports the columns before this one. */
const FIRST_REPORTED = 4;

const viewabilityConfig = { itemVisiblePercentThreshold: 90, waitForInteraction: true };

const createBrandPromotion = ({ title }: HomeTile, column: number) =>
  createPromotion({ creative_name: title, creative_slot: column }, 'homepageBrands');

const BrandTile = memo(function BrandTile({ column, tile }: { column: number; tile: HomeTile }) {
  const { goListingBrands } = useStackHome();
  const press = () => {
    Firebase.Analytics.logEvent('select_promotion', createBrandPromotion(tile, column));
    goListingBrands({ brandId: tile.id });
  };
  return (
    <PressableScale
      w="s48"
      h="s48"
      scaleTo={0.94}
      unstable_pressDelay={duration.d50}
      cancelable={false}
      onPress={press}
      accessibilityLabel={tile.title}
      testID={testID.home.brand(column)}
    >
      <Surface>
        <Center h="s46">
          {tile.image ? <Image source={tile.image} recyclingKey={tile.image} width="s47" height="s47" /> : null}
        </Center>
      </Surface>
    </PressableScale>
  );
});

const ShowAll = memo(function ShowAll() {
  const { t } = useTranslation();
  const { goManufacturers } = useStackHome();
  return (
    <PressableScale
      w={110}
      h={110}
      bg="primary.base"
      borderRadius="r8"
      align="center"
      justify="center"
      scaleTo={0.94}
      unstable_pressDelay={duration.d50}
      onPress={goManufacturers}
    >
      {[t('general.show'), t('general.all')].map((line) => (
        <Text key={line} color="singletons.white" fontWeight="heavy" fontSize="2xs" textTransform="uppercase" m={0}>
          {line}
        </Text>
      ))}
    </PressableScale>
  );
});

function prefetchManufacturers() {
  void prefetch(useManufacturersQuery, undefined, { retry: false });
}

export function ShopByBrand({ data }: { data: HomeTile[][] }) {
  const { t } = useTranslation();
  const seen = useViewPromotions();
  useMount(prefetchManufacturers);

  const reportViews = ({ viewableItems }: { viewableItems: ViewToken<HomeTile[]>[] }) => {
    for (const { item, index, key, isViewable } of viewableItems) {
      if (!isViewable || !index || index < FIRST_REPORTED || seen.has(key)) continue;
      for (const tile of item) Firebase.Analytics.logEvent('view_promotion', createBrandPromotion(tile, index));
      seen.add(key);
    }
  };

  if (data.length === 0) return null;
  return (
    <Section title={t('screens.home.shopByBrand')}>
      <Box h={110}>
        <HorizontalList
          data={data}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item, index }) => (
            <Box pr={GAP} gap={GAP}>
              {item.map((tile) => (
                <BrandTile key={tile.id} tile={tile} column={index} />
              ))}
            </Box>
          )}
          ListFooterComponent={ShowAll}
          viewabilityConfig={viewabilityConfig}
          onViewableItemsChanged={reportViews}
        />
      </Box>
    </Section>
  );
}
