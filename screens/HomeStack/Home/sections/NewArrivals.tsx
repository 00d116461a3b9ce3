import type { SizeKind } from 'core-api';
import { useStackHome, useTranslation, useUserWishlist } from 'core-hooks';
import { useUserStore } from 'core-stores';
import { Box, type ProductSliderItem, ProductsSlider, SectionTitle } from 'core-ui';

import { Section } from './Section';

/** The server's categories of new products. */
const CATEGORIES: Record<SizeKind, string> = { MEN: '2128', WOMEN: '2563', KIDS: '1551', UNISEX: '2128' };

export function NewArrivals({ data }: { data: ProductSliderItem[] }) {
  const { t } = useTranslation();
  const { goListingCategories } = useStackHome();
  const gender = useUserStore.use.gender();
  const [{ ids }] = useUserWishlist();
  if (data.length === 0) return null;
  return (
    <Section
      title={t('screens.home.newArrivals')}
      subtitle={t('screens.home.discoverProducts')}
      accessoryRight={
        gender ? <SectionTitle.ViewAll onPress={() => goListingCategories({ categoryId: CATEGORIES[gender] })} /> : null
      }
    >
      <Box minH={200}>
        <ProductsSlider data={data} stack="Home" wishlistIds={ids} type="newArrivals" />
      </Box>
    </Section>
  );
}
