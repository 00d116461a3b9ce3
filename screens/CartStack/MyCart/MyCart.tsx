import { useBottomTabHeight, useTranslation } from 'core-hooks';
import { Box, Center, InfoPanelError, Screen, StatusBar, TrvnLoading } from 'core-ui';

import { CartProductList } from './CartProductList';
import { Footer } from './Footer';
import { useCart } from './useCart';

/** The cart's tab. An old cart never stands in for one that can't be read: its sums would no longer be true. */
export function MyCart() {
  const { t } = useTranslation();
  const { items, totalPrice, productsPriceWithoutTax, error, isLoading, ...cart } = useCart();
  const { height } = useBottomTabHeight();
  return (
    <Screen title={t('screens.cart.title')} textAlign="left" exit={false}>
      <StatusBar />
      {isLoading && (
        <Center absolute inset={0}>
          <TrvnLoading />
        </Center>
      )}
      {error && (
        <Center flex={1} style={{ marginBottom: height }}>
          <InfoPanelError error={error} onPress={cart.refetchByUser} isLoading={cart.isRefetchingByUser} />
        </Center>
      )}
      {!isLoading && (!error || items.length > 0) && (
        // Hidden it keeps a code that was typed, until the cart can be read again.
        <Box flex={1} style={{ display: error ? 'none' : 'flex' }}>
          <CartProductList {...cart} data={items} />
        </Box>
      )}
      {!isLoading && (
        <Footer
          items={items}
          hasFailed={Boolean(error)}
          totalPrice={totalPrice}
          productsPriceWithoutTax={productsPriceWithoutTax}
        />
      )}
    </Screen>
  );
}
