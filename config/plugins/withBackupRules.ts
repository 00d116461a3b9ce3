import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/** Two of the SDKs bring Android backup rules; ours win. */
export const withBackupRules: ConfigPlugin = (config) =>
  withAndroidManifest(config, (made) => {
    const application = made.modResults.manifest.application?.[0];
    if (application) {
      application.$['tools:replace'] = 'android:allowBackup,android:fullBackupContent,android:dataExtractionRules';
    }
    return made;
  });
