import { Logger } from 'core-utils';
import { Linking } from 'react-native';

import { getStorePage } from './storePages';

const openStore = () => void Linking.openURL(getStorePage()).catch(Logger.sentry.captureException);

/** Opens the app's page in the phone's app store. */
export const useOpenStore = () => openStore;
