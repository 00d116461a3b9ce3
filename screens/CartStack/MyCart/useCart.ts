import { useFocusEffect } from '@react-navigation/native';
import { keepPreviousData, useIsMutating } from '@tanstack/react-query';
import { cartToViewCartParams, trackCartStep } from 'core-analytics';
import {
  CartGiftType,
  type CartQuery,
  type GiftThresholdDataFragment,
  gqlClient,
  isCartWarning,
  queryClient,
  useAddProductMutation,
  useCartQuery,
} from 'core-api';
import { cartEdits, useKeyboardAvoidance, useRefreshByUser, useRefreshOnFocus, useUnchanged } from 'core-hooks';
import { Firebase } from 'core-services';
import { isNonNullable } from 'core-utils';
import { useCallback } from 'react';

/** How old the cart may be when its screen is first shown: at the start of the app, or after an addition, it has just come. */
const JUST_COME = 2000;

const readCart = () => queryClient.getQueryData<CartQuery>(useCartQuery.getKey())?.cart;

/** By the amount that each needs. One without an amount comes last. */
export const sortGiftThresholds = (thresholds: GiftThresholdDataFragment[]) => {
  const amountOf = ({ amountFrom }: GiftThresholdDataFragment) => amountFrom?.amount ?? Number.MAX_VALUE;
  return [...thresholds].sort((one, other) => amountOf(one) - amountOf(other));
};

/** The cart as the shop holds it, and what its screen shows of it. */
export function useCart() {
  const { data, error, isPending, isSuccess, refetch } = useCartQuery(gqlClient, undefined, {
    placeholderData: keepPreviousData,
    staleTime: JUST_COME,
    onSuccess: () => void trackCartStep(1),
  });
  const refresh = async () => {
    // Until the shop has heard of every change, its answer would take back what was just pressed.
    await cartEdits.waitForAll();
    await refetch();
  };
  useRefreshOnFocus(() => isSuccess && refresh());
  useKeyboardAvoidance();
  useFocusEffect(
    useCallback(() => {
      const cart = readCart();
      if (cart) Firebase.Analytics.logEvent('view_cart', cartToViewCartParams(cart));
    }, []),
  );

  const isFilling = useIsMutating({ mutationKey: useAddProductMutation.getKey() }) > 0;
  const cart = data?.cart;
  // A change of one line leaves the rest of the screen as it is.
  const parts = useUnchanged({
    vouchers: cart?.vouchers ?? [],
    freeShippingInfo: cart?.giftThresholds && sortGiftThresholds(cart.giftThresholds),
    gifts: cart?.gifts?.filter((gift) => gift && gift.type !== CartGiftType.FreeShipping),
    warnings: cart?.warnings?.filter(isCartWarning) ?? [],
  });
  return {
    ...parts,
    items: cart?.items?.filter(isNonNullable) ?? [],
    selectedCarrier: cart?.selectedCarrier,
    selectedPayment: cart?.selectedPayment,
    selectedPickupPoint: cart?.selectedPickupPoint,
    selectedCountry: cart?.selectedCountry,
    totalPrice: cart?.totalPrice,
    productsPriceWithoutTax: cart?.ecommerce?.productsPriceWithoutTax,
    error,
    // Nobody calls a cart empty into which the first product is on its way.
    isLoading: isPending || (isFilling && !cart?.items?.length),
    ...useRefreshByUser(refresh),
  };
}
