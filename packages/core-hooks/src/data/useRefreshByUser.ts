import { useBoolean } from '../general/useBoolean';

/** Pull to refresh: the flag is set only while the shopper's own refresh runs, not for those in the background. */
export function useRefreshByUser(refetch: () => Promise<unknown>) {
  const [isRefetchingByUser, setIsRefetchingByUser] = useBoolean();

  const refetchByUser = async () => {
    setIsRefetchingByUser(true);
    // A `finally` block would keep the compiler from the hook, and every list with it would draw anew each time.
    await refetch().finally(() => setIsRefetchingByUser(false));
  };

  return { isRefetchingByUser, refetchByUser };
}
