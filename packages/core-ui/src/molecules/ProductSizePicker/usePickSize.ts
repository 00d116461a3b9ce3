import type { productDetailQueryToWatchdogOpenParams } from 'core-analytics';
import { navigate, type ProductSize, useAppNavigation, useIsUserAuthenticated, useStackLogin } from 'core-hooks';
import { AuthRedirectType, Routes } from 'core-routes';
import { Firebase } from 'core-services';
import type { SelectedSize } from 'core-stores';
import { useState } from 'react';

import { getLabel } from './getLabel';

export interface PickSizeProps {
  productId?: string;
  /** The product as analytics knows it. */
  analytics?: ReturnType<typeof productDetailQueryToWatchdogOpenParams>;
  selectedSizeId?: string | null;
  handleCloseBottomSheet: () => void;
  handleSelectSize: (size: SelectedSize) => void;
  handleSelectSizeForStockAlert: (size: SelectedSize) => void;
  /** Puts a size that ships from an external warehouse into the cart. Without it such a size is one like the others. */
  handleSelectSizeExternalWarehouse?: (size: SelectedSize, wasSelected: boolean) => void;
}

/** What a tap on a size does, and the question whether a longer delivery will do. */
export function usePickSize({ productId = '', showFullName, ...props }: PickSizeProps & { showFullName: boolean }) {
  const navigation = useAppNavigation();
  const { goSignIn } = useStackLogin();
  const isSignedIn = useIsUserAuthenticated();
  const [question, setQuestion] = useState<{ isOpen: boolean; size?: ProductSize }>({ isOpen: false });
  // The dialog still shows the size while it fades.
  const close = () => setQuestion({ ...question, isOpen: false });

  const toSelected = (size: ProductSize) => ({
    id: size.id,
    name: getLabel(size, showFullName),
    sizeId: size.sizeId,
    tabName: size.name,
  });

  function watch(size: ProductSize) {
    const payload = toSelected(size);
    props.handleCloseBottomSheet();
    if (!isSignedIn) {
      const redirect = { payload, productId, type: AuthRedirectType.STOCK_ALERT };
      return goSignIn({ redirect, source: 'product_detail' });
    }
    props.handleSelectSizeForStockAlert(payload);
    Firebase.Analytics.logEvent('watchdog_open', {
      ...props.analytics,
      watchdog_product_size: size.value,
      watchdog_product_variant_id: size.sizeId,
    });
    navigate(navigation, Routes.STOCK_ALERT, { productId });
  }

  return {
    question,
    pick: (size: ProductSize) => {
      const { selectedSizeId, handleSelectSize, handleSelectSizeExternalWarehouse: buy } = props;
      if (size.type === 'unavailable-online') return watch(size);
      if (!size.delay || !buy) return handleSelectSize(toSelected(size));
      if (size.id === selectedSizeId) return buy(toSelected(size), true);
      setQuestion({ isOpen: true, size });
    },
    confirm: () => {
      close();
      if (question.size) props.handleSelectSizeExternalWarehouse?.(toSelected(question.size), false);
    },
    decline: close,
  };
}
