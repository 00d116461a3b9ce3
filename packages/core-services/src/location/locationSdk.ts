import {
  Accuracy,
  enableNetworkProviderAsync,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { AppState } from 'react-native';

import type { LocationSdk } from './locationSdk.types';

/** Apple's phones never answer a question that went away as the phone was locked. Whoever comes back has no more of it. */
async function untilAnswered(question: Promise<unknown>) {
  let stop = () => {};
  const isBack = new Promise<void>((end) => {
    let wasAway = false;
    const subscription = AppState.addEventListener('change', (state) => {
      if (wasAway && state === 'active') end();
      wasAway ||= state === 'background';
    });
    stop = () => subscription.remove();
  });
  await Promise.race([question, isBack]).finally(stop);
}

export const locationSdk: LocationSdk = {
  requestPermission: async () => {
    await untilAnswered(requestForegroundPermissionsAsync());
    return (await getForegroundPermissionsAsync()).granted;
  },
  switchOn: () => enableNetworkProviderAsync(),
  getPosition: async () =>
    (await getCurrentPositionAsync({ accuracy: Accuracy.Lowest, mayShowUserSettingsDialog: false })).coords,
};
