import { Config } from 'core-config';

/** Merely importing the SDK throws on Android in a build without Facebook's app id. */
export const loadFacebook = () =>
  Config.FACEBOOK_APP_ID ? (require('react-native-fbsdk-next') as typeof import('react-native-fbsdk-next')) : undefined;
