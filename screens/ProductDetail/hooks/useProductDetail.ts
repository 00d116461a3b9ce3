import { keepPreviousData } from '@tanstack/react-query';
import {
  productDetailQueryToViewItem,
  productDetailQueryToWatchdogOpenParams,
  productDetailToMobileContentView,
  productDetailToViewItemParams,
} from 'core-analytics';
import {
  gqlClient,
  isBundle,
  isProductPropertyGroup,
  isPublicVoucher,
  type ProductDetailQuery,
  queryClient,
  useProductDetailQuery,
  useRecentlyViewedQuery,
} from 'core-api';
import { useAppNavigation, usePrevious } from 'core-hooks';
import type { ProductDetailParams } from 'core-navigation';
import { Firebase } from 'core-services';
import { selectorProductShowOverlay, useProductOverlayDispatch, useProductState, useProductsStore } from 'core-stores';
import { Logger, nonNullableArray } from 'core-utils';

import { createMediaItems } from './media';

async function prefetchViewedProducts() {
  const productIds = useProductsStore.getState().viewedProducts;
  if (!nonNullableArray(productIds)) return;
  const variables = { productIds: [...productIds] };
  await queryClient
    .fetchQuery({
      queryKey: useRecentlyViewedQuery.getKey(variables),
      queryFn: useRecentlyViewedQuery.fetcher(gqlClient, variables),
    })
    .catch(Logger.sentry.captureException);
}

/** A frame callback alone comes just before the frame is shown. */
const nextFrame = () => new Promise<void>((resolve) => requestAnimationFrame(() => setTimeout(resolve)));

/** Remembers that the shopper has looked at the product, and tells analytics. */
async function recordView(answer: ProductDetailQuery) {
  // Pages beneath show what was seen last and are drawn again: the product comes first.
  await nextFrame();
  const id = answer.products?.detail?.product?.id;
  if (id) {
    useProductsStore.getState().setViewProduct(id);
    await prefetchViewedProducts();
  }
  productDetailToMobileContentView(answer);
  await Promise.all([
    productDetailQueryToViewItem(answer),
    Firebase.Analytics.logEvent('view_item', productDetailToViewItemParams(answer)),
  ]);
}

type Params = Partial<ProductDetailParams> & Pick<ProductDetailParams, 'stack'>;

/** All that the product's screen shows of the product itself. */
export function useProductDetail({ stack, productId, imageUrl }: Params) {
  const navigation = useAppNavigation();
  const isSwitching = useProductState(selectorProductShowOverlay(stack));
  const { hide } = useProductOverlayDispatch(stack);

  const query = useProductDetailQuery(
    gqlClient,
    { id: productId ?? '' },
    {
      gcTime: 0,
      staleTime: 0,
      // The old product stays under the veil of a switch, and only there: nobody takes it for the new one.
      placeholderData: isSwitching ? keepPreviousData : undefined,
      enabled: Boolean(productId),
      onSuccess: (answer) => {
        hide();
        // Other screens ask for the same answer, too.
        if (navigation.isFocused()) void recordView(answer);
      },
      onError: hide,
    },
  );

  const detail = query.data?.products?.detail;
  const product = detail?.product;
  const publicVoucher = product?.publicVoucher;
  const isFetching = !query.isLoading && isSwitching;

  return {
    detail,
    properties:
      detail?.properties?.filter(isProductPropertyGroup).filter(({ properties }) => properties.length > 0) ?? [],
    images: createMediaItems({ images: product?.images?.all, videos: product?.video, imageUrl }),
    bundles: detail?.bundles?.filter(isBundle) ?? [],
    campaigns: detail?.campaignList?.filter((campaign) => campaign?.id) ?? [],
    publicVoucher: isPublicVoucher(publicVoucher) ? publicVoucher : null,
    customization: detail?.customization,
    linkedProducts: product?.linkedProducts,
    hasOutfit: detail?.hasOutfit,
    url: detail?.url,
    analytics: productDetailQueryToWatchdogOpenParams(query.data),
    /** What belongs to one product alone starts anew when it changes. */
    recyclingKey: product?.id ?? productId,
    isLoading: query.isLoading,
    // The gallery and a returning network ask again: when that fails, the product stays.
    isError: query.isLoadingError,
    error: query.isLoadingError ? query.error : null,
    /** Never fails: the screen shows the error. */
    refetch: async () => {
      await query.refetch({ throwOnError: true }).catch(Logger.sentry.captureException);
    },
    /** Another product is about to take the place of the one on screen. */
    isFetching,
    previousIsFetching: usePrevious(isFetching),
  };
}
