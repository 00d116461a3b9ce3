import {
  type CustomerQuery,
  createQueuedEdits,
  gqlClient,
  queryClient,
  retryLost,
  showError,
  useContactFormQuery,
  useCustomerQuery,
  useRemoveAddressMutation,
} from 'core-api';
import { Logger } from 'core-utils';

const addressEdits = createQueuedEdits<CustomerQuery>('addresses', useCustomerQuery.getKey());

const without =
  (removed: string) =>
  ({ viewer, ...rest }: CustomerQuery): CustomerQuery => ({
    ...rest,
    viewer: viewer && { ...viewer, addresses: viewer.addresses?.filter(({ id }) => id !== removed) },
  });

const countAddresses = () =>
  queryClient.getQueryData<CustomerQuery>(useCustomerQuery.getKey())?.viewer?.addresses?.length ?? 0;

/** Removed addresses leave the list at once. Those that the shop refuses to remove come back. */
export function useRemoveAddress() {
  const { mutate } = useRemoveAddressMutation(gqlClient, {
    scope: addressEdits.scope,
    retry: retryLost,
    onMutate: ({ addressId }) => addressEdits.edit(without(addressId)),
    onSuccess: (_answer, { addressId }) => addressEdits.confirm(without(addressId)),
    onError: (error) => {
      showError(error);
      addressEdits.takeBack();
    },
    onSettled: async () => {
      // The checkout's form fills in the only address by itself.
      if (countAddresses() <= 1) await queryClient.invalidateQueries({ queryKey: [useContactFormQuery.getKey()[0]] });
      await addressEdits.settle();
    },
  });
  return (addressId?: string | null) =>
    addressId ? mutate({ addressId }) : Logger.sentry.captureMessage('Address id is required');
}
