import { createStandIn } from '../standIn';
import type { Files } from './filesSdk.types';

const TIME_TO_SAVE = 60_000;

/** Each browser words a lost network in its own way. */
const nameLostNetwork = (cause: unknown) => {
  throw new Error('Network request failed', { cause });
};

export const files = createStandIn<Files>('files', {
  download: async ({ url }) => {
    const response = await fetch(url).catch(nameLostNetwork);
    if (!response.ok) throw new Error(`The file was answered with status ${response.status}`);
    return URL.createObjectURL(await response.blob());
  },
  // They are gone with the page.
  deleteDownloads: async () => {},
  // Browsers have a cache of their own.
  cache: async () => null,
  keep: async (address, fileName) => {
    const link = document.createElement('a');
    link.href = address;
    link.download = fileName;
    link.click();
    setTimeout(() => URL.revokeObjectURL(address), TIME_TO_SAVE);
  },
});
