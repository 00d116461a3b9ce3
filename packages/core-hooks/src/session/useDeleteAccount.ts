import { gqlClient, showError, useRemoveAccountMutation } from 'core-api';
import { deleteRecordsOf, useUserStore } from 'core-stores';

import { useLogoutUser } from './useLogoutUser';

/** Signs out only once the account is gone: until then the server has to know whose it is. */
export function useDeleteAccount() {
  const { mutateAsync, isPending } = useRemoveAccountMutation(gqlClient);
  const { isLoading, logoutUser } = useLogoutUser();

  const deleteAccount = async () => {
    const { customerId } = useUserStore.getState();
    try {
      const answer = await mutateAsync({});
      if (!answer.CustomerOps?.delete) throw new Error('The shop kept the account');
    } catch (error) {
      showError(error);
      return;
    }
    if (customerId) deleteRecordsOf(customerId);
    await logoutUser();
  };

  return { isLoading: isPending || isLoading, deleteAccount };
}
