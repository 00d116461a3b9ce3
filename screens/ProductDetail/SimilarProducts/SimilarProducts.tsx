import { useTranslation, useUserWishlist } from 'core-hooks';
import { Box, Divider, ProductsSlider, SectionTitle } from 'core-ui';

import { useProductDetailParams } from '../hooks/useProductDetailParams';
import { useSimilarProducts } from '../hooks/useSimilarProducts';

export function SimilarProducts() {
  const { t } = useTranslation();
  const { productId, stack } = useProductDetailParams();
  const { data, isLoading } = useSimilarProducts(productId);
  const [{ ids }] = useUserWishlist();
  if (data.length === 0 && !isLoading) return null;
  return (
    <Box>
      <Divider bg="divider.dark" />
      <Box px="s16" pt="s36" pb="s20">
        <SectionTitle
          title={t('screens.productDetail.similarProducts')}
          subtitle={t('screens.productDetail.findAlternativeProducts')}
        />
      </Box>
      <Box minH={230} pb="s16">
        {data.length > 0 ? <ProductsSlider data={data} stack={stack} wishlistIds={ids} type="similarProducts" /> : null}
      </Box>
    </Box>
  );
}
