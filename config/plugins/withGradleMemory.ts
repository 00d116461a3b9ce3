import { type ConfigPlugin, withGradleProperties } from 'expo/config-plugins';

const MEMORY = { type: 'property', key: 'org.gradle.jvmargs', value: '-Xmx4096m -XX:MaxMetaspaceSize=1536m' } as const;

/** A release looks through all modules at once, and Expo's 512 MB for their classes don't last until the end. */
export const withGradleMemory: ConfigPlugin = (config) =>
  withGradleProperties(config, (made) => {
    made.modResults = made.modResults.filter((line) => line.type !== 'property' || line.key !== MEMORY.key);
    made.modResults.push(MEMORY);
    return made;
  });
