import { files } from 'core-services';
import { Logger } from 'core-utils';

async function getFile(url: string, fileName: string) {
  try {
    return (await files.cache({ url, fileName })) ?? undefined;
  } catch (error) {
    Logger.sentry.captureException(error);
    return undefined;
  }
}

/** Gives the phone's copy of a file, loading it first when there is none; nothing when the address itself has to do. */
export const useFileSystem = () => getFile;
