import { cartToCheckoutOverviewParams } from 'core-analytics';
import { CartGiftType, gqlClient, isCartWarning, useCartQuery } from 'core-api';
import { Firebase } from 'core-services';
import { isNonNullable } from 'core-utils';
import { useEffect } from 'react';

import { ProductList } from './ProductList';

/** All that an order will hold, before it is placed. With actions, each block leads back to the step that sets it. */
export function CartSummary({ showActions }: { showActions?: boolean }) {
  const cart = useCartQuery(gqlClient).data?.cart;

  useEffect(() => {
    if (cart) Firebase.Analytics.logEvent('checkout_overview', cartToCheckoutOverviewParams(cart));
  }, [cart]);

  return (
    <ProductList
      data={cart?.items?.filter(isNonNullable) ?? []}
      gifts={cart?.gifts?.filter((gift) => gift && gift.type !== CartGiftType.FreeShipping) ?? []}
      warnings={cart?.warnings?.filter(isCartWarning) ?? []}
      selectedCarrier={cart?.selectedCarrier}
      selectedPayment={cart?.selectedPayment}
      selectedPickupPoint={cart?.selectedPickupPoint}
      selectedCountry={cart?.selectedCountry}
      selectedDeliveryAddress={cart?.selectedDeliveryAddress}
      selectedBillingAddress={cart?.selectedBillingAddress}
      showActions={showActions}
    />
  );
}
