import { gqlClient, useOrdersDetailQuery } from 'core-api';
import { ActivityIndicator, Loaded, OrderStepper } from 'core-ui';

/** Nobody is thanked for an order that they didn't get: it says what has become of it. */
export function CanceledState({ orderId }: { orderId: string }) {
  const query = useOrdersDetailQuery(
    gqlClient,
    { id: orderId },
    { staleTime: 0, select: ({ orders }) => orders?.detail?.state ?? null },
  );
  return (
    <Loaded query={query} skeleton={<ActivityIndicator />} failure="button">
      {(state) => (state ? <OrderStepper state={state} /> : null)}
    </Loaded>
  );
}
