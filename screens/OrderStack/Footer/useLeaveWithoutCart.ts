import type { UseQueryResult } from '@tanstack/react-query';
import type { CartQuery } from 'core-api';
import { useStackCart } from 'core-hooks';
import { getSentOrder } from 'core-stores';
import { useEffect, useEffectEvent } from 'react';

/**
 * What has been ordered can't be ordered again: the steps up to the order close once the cart is gone. A link, or going
 * back in a browser, could still open them.
 */
export function useLeaveWithoutCart({ data }: UseQueryResult<CartQuery>, isStep: boolean) {
  const { goMyCart } = useStackCart();
  const leave = useEffectEvent(() => {
    // The shop is being asked for the order that has taken the cart, and the shopper is led there.
    if (!getSentOrder()) goMyCart();
  });
  const isStranded = isStep && data !== undefined && !data.cart?.items?.length;
  useEffect(() => {
    if (isStranded) leave();
  }, [isStranded]);
}
