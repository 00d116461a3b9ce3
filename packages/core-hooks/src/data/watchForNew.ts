import { type CustomerQuery, fetchNow, queryClient, useCustomerQuery } from 'core-api';

interface Item {
  id?: string | null;
}

/**
 * Looks at what a customer has of something, and gives a question to the shop for what was sent and is there since. Other
 * new ones can come from the customer's other devices.
 */
export function watchForNew<Kind extends Item>(
  read: (customer?: CustomerQuery) => Kind[] | null | undefined,
  isSent: (item: Kind) => boolean,
) {
  const known = read(queryClient.getQueryData<CustomerQuery>(useCustomerQuery.getKey()));
  return async () => {
    const items = read(await fetchNow(useCustomerQuery, undefined, { retry: false }));
    return known && items?.find((item) => isSent(item) && known.every(({ id }) => id !== item.id));
  };
}
