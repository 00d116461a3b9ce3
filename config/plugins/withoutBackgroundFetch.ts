import { type ConfigPlugin, withInfoPlist } from 'expo/config-plugins';

/** The package declares that the app works in the background; it doesn't, and Apple asks about modes that nothing uses. */
export const withoutBackgroundFetch: ConfigPlugin = (config) =>
  withInfoPlist(config, (made) => {
    made.modResults.UIBackgroundModes = made.modResults.UIBackgroundModes?.filter((mode) => mode !== 'fetch');
    if (!made.modResults.UIBackgroundModes?.length) delete made.modResults.UIBackgroundModes;
    return made;
  });
