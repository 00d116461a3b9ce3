import { hashKey, isCancelledError, notifyManager, type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

export interface QueryEvents<TData> {
  /** Runs after every successful fetch, a refetch included, but not for data that the app writes itself. */
  onSuccess?: (data: TData) => void;
  /** Runs when a fetch has failed for good, after its retries. */
  onError?: (error: Error) => void;
}

/** The query library tells only mutations how they ended; this tells queries too. */
export function useQueryEvents<TData>(queryKey: QueryKey, { onSuccess, onError }: QueryEvents<TData>) {
  const cache = useQueryClient().getQueryCache();
  const queryHash = hashKey(queryKey);
  const isListening = Boolean(onSuccess || onError);

  const handleSuccess = useEffectEvent((data: TData) => onSuccess?.(data));
  const handleError = useEffectEvent((error: Error) => onError?.(error));

  useEffect(() => {
    if (!isListening) return;
    return cache.subscribe((event) => {
      if (event.type !== 'updated' || event.query.queryHash !== queryHash) return;
      const { action } = event;
      // Scheduled, so that a handler that throws does not turn the fetch into a failed one
      if (action.type === 'success' && !action.manual) notifyManager.schedule(() => handleSuccess(action.data));
      if (action.type === 'error' && !isCancelledError(action.error)) {
        notifyManager.schedule(() => handleError(action.error));
      }
    });
  }, [cache, queryHash, isListening]);
}
