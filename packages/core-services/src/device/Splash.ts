import { Logger } from 'core-utils';
import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

export const Splash = {
  /** A failure reaches the caller. */
  hideAsync: () => hideAsync(),
  preventAutoHideAsync: async () => {
    try {
      await preventAutoHideAsync();
    } catch (error) {
      Logger.info(error);
    }
  },
};
