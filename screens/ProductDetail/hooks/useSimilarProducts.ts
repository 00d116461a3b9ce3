import { keepPreviousData } from '@tanstack/react-query';
import { gqlClient, isProduct, useSimilarProductsQuery } from 'core-api';
import { useUserStore } from 'core-stores';
import { createProductSliderItem } from 'core-ui';

export function useSimilarProducts(productId?: string) {
  const { data, isLoading } = useSimilarProductsQuery(
    gqlClient,
    { productId: productId ?? '' },
    { gcTime: 0, staleTime: 0, placeholderData: keepPreviousData, enabled: Boolean(productId) },
  );
  const products = data?.products?.showcases?.similar?.products ?? [];
  return {
    data: products
      .filter(isProduct)
      .map(createProductSliderItem('detail - similar products', useUserStore.getState().gender)),
    isLoading,
  };
}
