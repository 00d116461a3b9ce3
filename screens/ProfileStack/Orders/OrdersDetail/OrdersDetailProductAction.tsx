/*
 * Offers a menu with a single entry that removes a product from its order. While the action runs,
 * the menu is disabled and a spinner replaces its icon.
 */
import { gqlClient, showSuccessText, useCancelOrderProductMutation } from 'core-api';
import { useTranslation } from 'core-hooks';
import { useOrdersStore } from 'core-stores';
import { spacing } from 'core-theme';
import { ActivityIndicator, Box, DropdownMenu, GlyphIcon } from 'core-ui';

import { isCanceled, useOrderAction } from './useOrderAction';

interface Props {
  /** Of the order. */
  id: string;
  ean: string;
  /** Of the product. */
  name: string;
}

export function OrdersDetailProductAction({ id, ean, name }: Props) {
  const { t } = useTranslation();
  const title = t('screens.orders.detail.cancelProduct.action');
  const [remove, isRemoving] = useOrderAction({
    orderId: id,
    activity: 'remove_product',
    send: useCancelOrderProductMutation.fetcher(gqlClient, { ean, id }),
    // A cancelled order settles it for all its products. Otherwise a product with this ean must be
    // marked as removed; one that is merely absent from the list proves nothing.
    isDone: (order) =>
      isCanceled(order) || Boolean(order.products?.some((product) => product.ean === ean && product.removedFromOrder)),
    // The entry in the store is what `OrdersDetailProduct` reads: the row then shows as gone and
    // drops this menu.
    onAccepted: () => {
      useOrdersStore.getState().setOrderCanceledProduct(id, ean);
      showSuccessText('screens.orders.detail.cancelProduct.alert.message');
    },
  });
  return (
    <Box zIndex="z10">
      <DropdownMenu
        accessibilityLabel={`${title}: ${name}`}
        disabled={isRemoving}
        items={[{ key: 'delete', title, icon: 'trash', isDestructive: true, onSelect: remove }]}
        pl="s24"
        pr="s16"
        py="s24"
      >
        {isRemoving ? <ActivityIndicator /> : <GlyphIcon name="edit" size={spacing.s16} />}
      </DropdownMenu>
    </Box>
  );
}
