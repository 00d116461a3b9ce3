import { type CustomerQuery, fetchNow, queryClient, useCustomerQuery } from 'core-api';

interface Item {
  id?: string | null;
}

/** Looks at what a customer has of something, and gives a question to the shop for the first that is there since. */
export function watchForNew<Kind extends Item>(read: (customer?: CustomerQuery) => Kind[] | null | undefined) {
  const known = read(queryClient.getQueryData<CustomerQuery>(useCustomerQuery.getKey()));
  return async () => {
    const items = read(await fetchNow(useCustomerQuery));
    return known && items?.find(({ id }) => known.every((item) => item.id !== id));
  };
}
