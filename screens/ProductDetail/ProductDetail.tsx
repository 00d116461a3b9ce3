import { Device } from 'core-theme';
import { ActivityIndicator, Box, Center, Divider, ProductBadges } from 'core-ui';
import { useEffect } from 'react';

import { Fetching } from './Fetching';
import { Header } from './Header/Header';
import { useAvailability } from './hooks/useAvailability';
import { useProductDetail } from './hooks/useProductDetail';
import { useProductDetailParams } from './hooks/useProductDetailParams';
import { useReviews } from './hooks/useReviews';
import { Images } from './Images/Images';
import { Outfit } from './Outfit/Outfit';
import { Overlay } from './ScrollArea/Overlay';
import { ScrollArea } from './ScrollArea/ScrollArea';
import { ScrollAreaFixed } from './ScrollArea/ScrollAreaFixed';
import { ScrollAreaSurface } from './ScrollArea/ScrollAreaSurface';
import { usePageScroll } from './ScrollArea/usePageScroll';
import { Sections } from './Sections';
import { BADGES_BOTTOM } from './sizes';
import { useOwnChoices } from './useOwnChoices';

/** The one screen of a product, in whichever stack it was opened. */
export function ProductDetail() {
  const params = useProductDetailParams();
  useOwnChoices(params);
  const product = useProductDetail(params);
  const availability = useAvailability(params);
  const reviews = useReviews(params.productId);
  const { scroller, translateY, scrollTop, bringIntoView } = usePageScroll();
  const { detail, isFetching, isLoading, previousIsFetching } = product;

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
            images={product.images}
            translateY={translateY}
            hasCustomization={Boolean(product.customization)}
            name={detail?.product?.name}
          />
          <Divider bg={isLoading ? 'skeleton.background' : 'divider.dark'} />
          {/* During a switch nobody knows yet whether the next product has an outfit. */}
          <Outfit isLoadingProductDetail={isLoading} hasOutfit={isFetching ? undefined : product.hasOutfit} />
          <Overlay isSoldOut={availability.isSoldOut} isError={product.isError} isFetching={isFetching} />
        </ScrollAreaFixed>
        <ScrollAreaSurface isLoading={isLoading}>
          {isLoading && Device.isAndroid ? (
            <Center pt="s36">
              <ActivityIndicator size="large" />
            </Center>
          ) : (
            <Sections
              product={product}
              availability={availability}
              reviews={reviews}
              scrollTop={scrollTop}
              bringIntoView={bringIntoView}
            />
          )}
        </ScrollAreaSurface>
      </ScrollArea>
      <Header translateY={translateY} title={detail?.product?.name} url={product.url} />
      <Fetching isFetching={isFetching} />
    </Box>
  );
}
