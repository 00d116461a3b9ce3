import { createStandIn } from '../standIn';
import type { OpenShareSheet } from './shareSdk.types';

const openBrowserSheet: OpenShareSheet = async ({ message, title }) => {
  // Only browsers on phones have one.
  if (typeof navigator === 'undefined' || !navigator.share) return false;
  await navigator.share({ text: message, title }).catch((error: Error) => {
    if (error.name !== 'AbortError') throw error;
  });
  return true;
};

export const { openShareSheet } = createStandIn('share', { openShareSheet: openBrowserSheet });
