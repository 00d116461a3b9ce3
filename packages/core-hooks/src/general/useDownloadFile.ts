import { rememberCustomer, showError } from 'core-api';
import { files } from 'core-services';
import { Logger } from 'core-utils';
import { useState } from 'react';

import { useBusyAction } from './useBusyAction';

function tellFailure(error: unknown) {
  Logger.sentry.captureException(error);
  showError(error);
}

/** Downloads a document of the customer and lets them keep it. The error is that of the last download. */
export function useDownloadFile() {
  const [error, setError] = useState<unknown>(null);

  const [downloadFile, isLoading] = useBusyAction(async (url: string, fileName: string) => {
    setError(null);
    try {
      const hasCustomerLeft = rememberCustomer();
      const address = await files.download({ url, fileName });
      if (hasCustomerLeft()) return await files.deleteDownloads();
      await files.keep(address, fileName).catch(tellFailure);
    } catch (failure) {
      tellFailure(failure);
      setError(failure);
    }
  });

  return [downloadFile, isLoading, error] as const;
}
