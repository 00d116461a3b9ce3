import { type ConfigPlugin, withPodfile } from 'expo/config-plugins';

const LINE = '$RNFirebaseDisableSPM = true\n';

/**
 * Firebase's pods are in every build, with keys or without. As Swift packages they refuse the static linking that the
 * other pods need, so they come from CocoaPods like those; from version 27 on, Firebase no longer offers that. Its own
 * plugin can say so, too, but not in a build without keys.
 */
export const withFirebasePods: ConfigPlugin = (config) =>
  withPodfile(config, (made) => {
    if (!made.modResults.contents.startsWith(LINE)) made.modResults.contents = LINE + made.modResults.contents;
    return made;
  });
