import { type CustomerDataFragment, type CustomerQuery, queryClient, useCustomerQuery } from 'core-api';

/** Writes what an operation returns of the customer into the record. What it doesn't return stays. */
export function keepCustomer(viewer?: CustomerDataFragment | null) {
  if (!viewer) return;
  queryClient.setQueryData<CustomerQuery>(useCustomerQuery.getKey(), (known) => ({
    ...known,
    viewer: { ...known?.viewer, ...viewer },
  }));
}
