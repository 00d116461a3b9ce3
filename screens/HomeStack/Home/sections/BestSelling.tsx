import { useTranslation, useUserWishlist } from 'core-hooks';
import { Box, type ProductSliderItem, ProductsSlider } from 'core-ui';

import { Section } from './Section';

export function BestSelling({ data }: { data: ProductSliderItem[] }) {
  const { t } = useTranslation();
  const [{ ids }] = useUserWishlist();
  if (data.length === 0) return null;
  return (
    <Section title={t('screens.home.bestSelling')}>
      <Box minH={200}>
        <ProductsSlider data={data} stack="Home" wishlistIds={ids} type="bestSelling" />
      </Box>
    </Section>
  );
}
