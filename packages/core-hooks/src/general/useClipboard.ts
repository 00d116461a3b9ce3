import { Logger } from 'core-utils';
import { type SetStringOptions, setStringAsync } from 'expo-clipboard';

async function copyToClipboard(text: string, options: SetStringOptions = {}) {
  try {
    await setStringAsync(text, options);
  } catch (error) {
    Logger.sentry.captureException(error);
  }
}

export const useClipboard = () => ({ copyToClipboard });
