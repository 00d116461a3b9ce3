/*
 * Loads the form's schema from the server and passes it, with the product's id from the route, to
 * the form. On leaving, the product store's part for this screen is reset.
 */
import { gqlClient, useStockAlertQuery } from 'core-api';
import { useParams, useUnmount } from 'core-hooks';
import { useResetProductStore } from 'core-stores';
import { Screen, ServerForm } from 'core-ui';

import { StockAlertForm } from './StockAlertForm';

/** Has the shop write when a size is back in stock. */
export function StockAlert() {
  const { productId = '' } = useParams('StockAlert');
  // The schema neither goes stale nor is collected, so later visits reuse it.
  const query = useStockAlertQuery(gqlClient, undefined, { gcTime: Infinity, staleTime: Infinity });
  const resetProduct = useResetProductStore();
  useUnmount(() => resetProduct('StockAlert'));
  return (
    <Screen>
      <ServerForm query={query} text={query.data?.formSchema?.stockAlert} name="StockAlert">
        {(schema) => <StockAlertForm {...schema} productId={productId} />}
      </ServerForm>
    </Screen>
  );
}
