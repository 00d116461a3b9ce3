import { reportPurchase } from 'core-analytics';
import { gqlClient, queryClient, useCartQuery, useCustomerQuery, useLoyaltyQuery, useThankYouQuery } from 'core-api';
import { useParams } from 'core-hooks';

/** The order that the shopper has just placed. */
export function useThankYou() {
  const { orderId, secureKey, isPlaced } = useParams('CartOrderThankYou');
  const input = { orderId: String(orderId ?? ''), secureKey: String(secureKey ?? '') };
  const isKnown = Boolean(input.orderId && input.secureKey);

  const { data, error, isFetching, refetch } = useThankYouQuery(
    gqlClient,
    { input },
    {
      enabled: isKnown,
      gcTime: 0,
      staleTime: 0,
      onSuccess: async (answer) => {
        await Promise.all([
          queryClient.invalidateQueries({ queryKey: useLoyaltyQuery.getKey() }),
          queryClient.invalidateQueries({ queryKey: useCustomerQuery.getKey() }),
          reportPurchase(answer),
        ]);
        // Reset, not removed: the cart tab's badge would go on showing what was ordered.
        await queryClient.resetQueries({ queryKey: useCartQuery.getKey(), exact: true });
      },
    },
  );

  const { order, email, rewardVoucher } = data?.thankYou ?? {};
  const isLoading = isKnown && isFetching && !data;
  return {
    placedId: isPlaced ? input.orderId : undefined,
    order,
    email,
    rewardVoucher,
    isLoading,
    /** A link without the order's key leads here as well. */
    error: isLoading || order ? undefined : (error ?? new Error('There is no such order')),
    onRefresh: isKnown ? () => void refetch() : undefined,
  };
}
