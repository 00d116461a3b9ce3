import { useTranslation, useUserWishlist } from 'core-hooks';
import type { StackName } from 'core-navigation';

import { Box } from '../../atoms/Box';
import { SectionTitle } from '../../molecules/SectionTitle';
import { type ProductSliderItem, ProductsSlider } from '../ProductsSlider';

interface Props {
  data: ProductSliderItem[];
  stack: StackName;
}

export function LastSeenProducts({ data, stack }: Props) {
  const { t } = useTranslation();
  const [{ ids }] = useUserWishlist();
  if (data.length === 0) return null;
  return (
    <Box pt="s36">
      <Box px="s16" pb="s20">
        <SectionTitle title={t('screens.home.recentlyViewedProducts')} />
      </Box>
      <Box minH={230}>
        <ProductsSlider data={data} stack={stack} wishlistIds={ids} type="lastSeenProducts" />
      </Box>
    </Box>
  );
}
