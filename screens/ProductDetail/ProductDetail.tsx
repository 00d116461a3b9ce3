import { Device } from 'core-theme';
import { ActivityIndicator, Android, Box, Center, Divider, ProductBadges } from 'core-ui';
import { type ReactNode, useDeferredValue, useEffect } from 'react';

import { Bundles } from './Bundles/Bundles';
import { Campaigns } from './Campaigns/Campaigns';
import { ColorVariations } from './ColorVariations/ColorVariations';
import { Detail } from './Detail/Detail';
import { DoubleDiscount } from './DoubleDiscount/DoubleDiscount';
import { Fetching } from './Fetching';
import { Header } from './Header/Header';
import { useAvailability } from './hooks/useAvailability';
import { useProductDetail } from './hooks/useProductDetail';
import { useProductDetailParams } from './hooks/useProductDetailParams';
import { useReviews } from './hooks/useReviews';
import { Images } from './Images/Images';
import { LastProducts } from './LastProducts/LastProducts';
import { Outfit } from './Outfit/Outfit';
import { Outfits } from './Outfits/Outfits';
import { Properties } from './Properties/Properties';
import { Ratings } from './Ratings/Ratings';
import { Overlay } from './ScrollArea/Overlay';
import { ScrollArea } from './ScrollArea/ScrollArea';
import { ScrollAreaFixed } from './ScrollArea/ScrollAreaFixed';
import { ScrollAreaSurface } from './ScrollArea/ScrollAreaSurface';
import { usePageScroll } from './ScrollArea/usePageScroll';
import { SelectSize } from './SelectSize/SelectSize';
import { SimilarProducts } from './SimilarProducts/SimilarProducts';
import { BADGES_BOTTOM } from './sizes';
import { useOwnChoices } from './useOwnChoices';

/** Below the window. Drawn between the frames, so that nothing in sight has to wait for it. */
function Below({ children }: { children: ReactNode }) {
  return useDeferredValue(true, false) ? children : null;
}

/** The one screen of a product, in whichever stack it was opened. */
export function ProductDetail() {
  const params = useProductDetailParams();
  const { productId } = params;
  useOwnChoices(params);
  const product = useProductDetail(params);
  const availability = useAvailability(params);
  const reviews = useReviews(productId);
  const { detail, bundles, campaigns, images, isError, isFetching, isLoading, previousIsFetching } = product;

  const { scroller, translateY, scrollTop, bringIntoView } = usePageScroll();

  useEffect(() => {
    if (previousIsFetching && !isFetching && translateY.get() !== 0) scrollTop();
  });

  return (
    <Box flex={1} bg="background">
      <ScrollArea ref={scroller} translateY={translateY}>
        <ScrollAreaFixed translateY={translateY}>
          <Box absolute bottom={BADGES_BOTTOM} zIndex="z10" pointerEvents="none">
            <ProductBadges badges={detail?.product?.productBadges} gap="s10" />
          </Box>
          <Images
            key={product.recyclingKey}
            images={images}
            translateY={translateY}
            hasCustomization={Boolean(product.customization)}
          />
          <Divider bg={isLoading ? 'skeleton.background' : 'divider.dark'} />
          {/* During a switch nobody knows yet whether the next product has an outfit. */}
          <Outfit isLoadingProductDetail={isLoading} hasOutfit={isFetching ? undefined : product.hasOutfit} />
          <Overlay isSoldOut={availability.isSoldOut} isError={isError} isFetching={isFetching} />
        </ScrollAreaFixed>

        <ScrollAreaSurface isLoading={isLoading}>
          {isLoading && (
            <Android>
              <Center pt="s36">
                <ActivityIndicator size="large" />
              </Center>
            </Android>
          )}
          {isLoading && Device.isAndroid ? null : (
            <>
              <Detail
                {...detail}
                error={product.error}
                refetch={product.refetch}
                scrollTop={scrollTop}
                isLoading={isLoading}
              />
              {product.publicVoucher && <DoubleDiscount {...product.publicVoucher} />}
              <ColorVariations
                variations={detail?.colorVariations}
                isLoading={isLoading}
                selectedItemImage={images[0]?.uri}
                selectedItemId={detail?.product?.id}
              />
              {/* Without its detail nothing can be bought: a jersey would come without its print. */}
              {isError ? null : (
                <SelectSize
                  {...availability}
                  analytics={product.analytics}
                  product={detail?.product}
                  customization={product.customization}
                  linkedProducts={product.linkedProducts}
                  bringIntoView={bringIntoView}
                />
              )}
              <Below>
                <Box pb={bundles.length + campaigns.length > 0 ? 's36' : 's0'}>
                  <Bundles bundles={bundles} />
                  <Campaigns data={campaigns} />
                </Box>
                <Box key={product.recyclingKey}>
                  <SimilarProducts />
                  <Properties properties={product.properties} />
                  <Ratings {...reviews} />
                </Box>
                <LastProducts />
                <Outfits productId={productId} stack={params.stack} product={detail?.product} />
                <Box h="s100" />
              </Below>
            </>
          )}
        </ScrollAreaSurface>
      </ScrollArea>
      <Header translateY={translateY} title={detail?.product?.name} url={product.url} />
      <Fetching isFetching={isFetching} />
    </Box>
  );
}
