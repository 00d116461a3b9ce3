/*
 * Takes the product's id and the picture to start with from the route, fetches the product's
 * detail and hands the query and its pictures to the gallery.
 */
import { gqlClient, useProductDetailQuery } from 'core-api';
import { useParams } from 'core-hooks';
import { LoadedGallery } from 'core-ui';
import { createPictures } from 'screens/ProductDetail/hooks/media';

/** The product's pictures over the whole screen. */
export function ProductDetailGallery() {
  const { productId = '', initialIndex } = useParams('Gallery');
  // Without an id the query stays off.
  const query = useProductDetailQuery(
    gqlClient,
    { id: productId },
    { gcTime: 0, staleTime: 0, enabled: Boolean(productId) },
  );
  const images = createPictures(query.data?.products?.detail?.product?.images?.all);
  return <LoadedGallery query={query} images={images} initialIndex={initialIndex} />;
}
