import { gqlClient, isProduct, useInStoreByOrderQuery } from 'core-api';
import { useStackPersonalPickups, useTranslation } from 'core-hooks';
import { useUserStore } from 'core-stores';
import { Box, createProductSliderItem, ProductsSlider, SectionTitle } from 'core-ui';

/** What else there is in the store, for the way there. */
export function PersonalPickupPickingProducts({ orderId }: { orderId: string }) {
  const { t } = useTranslation();
  const { goProduct } = useStackPersonalPickups();
  const { data = [] } = useInStoreByOrderQuery(
    gqlClient,
    { orderId },
    {
      enabled: orderId !== '',
      select: ({ products }) =>
        (products?.showcases?.inStoreByOrder?.products ?? [])
          .filter(isProduct)
          .map(createProductSliderItem('detail - recently viewed', useUserStore.getState().gender)),
    },
  );
  if (data.length === 0) return null;
  return (
    <>
      <Box px="s16" pb="s16">
        <SectionTitle title={t('screens.personalPickup.picking.products.title')} />
      </Box>
      <Box minH={200}>
        <ProductsSlider
          data={data}
          stack="Home"
          type="giftGuide"
          hideWishlist
          onPress={({ id, image }) => goProduct(id, image)}
        />
      </Box>
    </>
  );
}
