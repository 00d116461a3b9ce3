import { useTranslation } from 'core-hooks';
import { CartSummary, Screen } from 'core-ui';

/** The whole order, before it is placed. */
export function Summary() {
  const { t } = useTranslation();
  return (
    <Screen title={t('screens.cart.orderSummary')}>
      <CartSummary showActions />
    </Screen>
  );
}
