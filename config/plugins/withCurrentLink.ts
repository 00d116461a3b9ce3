import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

import { addLines } from './addLines';

const FORGET_FIRST_START = `    val isRepeated = savedInstanceState != null ||
      (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (isRepeated) setIntent(android.content.Intent(android.content.Intent.ACTION_MAIN))`;

/**
 * Android keeps what an app was first started by, such as a link or a message, and hands it over again whenever it has
 * ended the app in the background. React Native and the SDKs read that one, even after another link was tapped.
 */
export const withCurrentLink: ConfigPlugin = (config) =>
  withMainActivity(config, (made) => {
    addLines(made, { tag: 'first-start', newSrc: FORGET_FIRST_START, anchor: /override fun onCreate\(/, offset: 1 });
    const anchor = /override fun onNewIntent\(/;
    return addLines(made, { tag: 'current-link', newSrc: '    setIntent(intent)', anchor, offset: 1 });
  });
