import { Box, Later, NextFrame } from 'core-ui';

import { Bundles } from './Bundles/Bundles';
import { Campaigns } from './Campaigns/Campaigns';
import { ColorVariations } from './ColorVariations/ColorVariations';
import { Detail } from './Detail/Detail';
import { DoubleDiscount } from './DoubleDiscount/DoubleDiscount';
import type { ProductAvailability } from './hooks/useAvailability';
import type { useProductDetail } from './hooks/useProductDetail';
import { useProductDetailParams } from './hooks/useProductDetailParams';
import type { useReviews } from './hooks/useReviews';
import { LastProducts } from './LastProducts/LastProducts';
import { Outfits } from './Outfits/Outfits';
import { Properties } from './Properties/Properties';
import { Ratings } from './Ratings/Ratings';
import type { usePageScroll } from './ScrollArea/usePageScroll';
import { SelectSize } from './SelectSize/SelectSize';
import { SelectSizeSkeleton } from './SelectSize/SelectSizeSkeleton';
import { SimilarProducts } from './SimilarProducts/SimilarProducts';

interface Props extends Pick<ReturnType<typeof usePageScroll>, 'scrollTop' | 'bringIntoView'> {
  product: ReturnType<typeof useProductDetail>;
  availability: ProductAvailability;
  reviews: ReturnType<typeof useReviews>;
}

/** Everything below the picture. */
export function Sections({ product, availability, reviews, scrollTop, bringIntoView }: Props) {
  const { productId, stack } = useProductDetailParams();
  const { detail, bundles, campaigns, error, isLoading, recyclingKey, refetch } = product;
  return (
    <>
      <Detail {...detail} error={error} refetch={refetch} scrollTop={scrollTop} isLoading={isLoading} />
      <NextFrame>
        {product.publicVoucher ? <DoubleDiscount {...product.publicVoucher} /> : null}
        <ColorVariations
          variations={detail?.colorVariations}
          isLoading={isLoading}
          selectedItemImage={product.images[0]?.uri}
          selectedItemId={detail?.product?.id}
          selectedItemName={detail?.attributes?.color?.title}
        />
        {/* Without its detail nothing can be bought: a jersey would come without its print. */}
        {isLoading ? <SelectSizeSkeleton /> : null}
        {detail?.product ? (
          <SelectSize
            {...availability}
            analytics={product.analytics}
            product={detail?.product}
            customization={product.customization}
            linkedProducts={product.linkedProducts}
            bringIntoView={bringIntoView}
          />
        ) : null}
        <Later>
          <Box pb={bundles.length + campaigns.length > 0 ? 's36' : 's0'}>
            <Bundles bundles={bundles} />
            <Campaigns data={campaigns} />
          </Box>
          <Box key={recyclingKey}>
            <SimilarProducts />
            <Properties properties={product.properties} />
            {/* Of a product that did not come, its own failure says enough. */}
            {error ? null : <Ratings {...reviews} />}
          </Box>
          <LastProducts />
          <Outfits productId={productId} stack={stack} product={detail?.product} />
          <Box h="s100" />
        </Later>
      </NextFrame>
    </>
  );
}
