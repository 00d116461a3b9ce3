import { CodeGenerator, type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

const FORGET_FIRST_START = `    val isRepeated = savedInstanceState != null ||
      (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (isRepeated) setIntent(android.content.Intent(android.content.Intent.ACTION_MAIN))`;

/**
 * Android keeps what an app was first started by, such as a link or a message, and hands it over again whenever it has
 * ended the app in the background. React Native and the SDKs read that one, even after another link was tapped.
 */
export const withCurrentLink: ConfigPlugin = (config) =>
  withMainActivity(config, (made) => {
    const additions = [
      { tag: 'first-start', anchor: /override fun onCreate\(/, newSrc: FORGET_FIRST_START },
      { tag: 'current-link', anchor: /override fun onNewIntent\(/, newSrc: '    setIntent(intent)' },
    ];
    for (const addition of additions) {
      const src = made.modResults.contents;
      made.modResults.contents = CodeGenerator.mergeContents({ ...addition, src, offset: 1, comment: '//' }).contents;
    }
    return made;
  });
