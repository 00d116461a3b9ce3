import type { StackName } from 'core-navigation';
import { productStore, selectorProductShowOverlay, useResetProductStore } from 'core-stores';
import { useLayoutEffect, useRef } from 'react';

/**
 * What was chosen for one product is not kept for another. Whoever opens a product from a list or switches to it has
 * seen to that; a link has not.
 */
export function useOwnChoices({ stack, productId }: { stack: StackName; productId?: string }) {
  const resetProduct = useResetProductStore();
  const lastId = useRef<string>(undefined);
  useLayoutEffect(() => {
    // Phones freeze a covered screen. When it is seen again, all this runs once more, for the same product.
    if (lastId.current === productId) return;
    const isSwitch = lastId.current && selectorProductShowOverlay(stack)(productStore.getState());
    if (!isSwitch) resetProduct(stack);
    lastId.current = productId;
  }, [resetProduct, stack, productId]);
}
