import { gqlClient, useProductDetailQuery } from 'core-api';
import { useParams, useSafeGoBack } from 'core-hooks';
import { Center, Gallery, InfoPanelError, Loaded, Screen } from 'core-ui';
import { createPictures } from 'screens/ProductDetail/hooks/media';

/** The product's pictures over the whole screen. */
export function ProductDetailGallery() {
  const { productId = '', initialIndex } = useParams('Gallery');
  const goBack = useSafeGoBack();
  const query = useProductDetailQuery(
    gqlClient,
    { id: productId },
    { gcTime: 0, staleTime: 0, enabled: Boolean(productId) },
  );
  const pictures = createPictures(query.data?.products?.detail?.product?.images?.all);
  if (pictures.length > 0) return <Gallery images={pictures} initialIndex={initialIndex} loop onClose={goBack} />;
  // Without pictures there is nothing to swipe away.
  return (
    <Screen exit="Close" divider={false}>
      <Loaded query={query}>
        {() => (
          <Center flex={1}>
            <InfoPanelError type="not-found" />
          </Center>
        )}
      </Loaded>
    </Screen>
  );
}
