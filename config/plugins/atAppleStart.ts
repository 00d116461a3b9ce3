import { type ConfigPlugin, withAppDelegate } from 'expo/config-plugins';

import { addLines } from './addLines';

/** Has iPhones run these lines at each start, before React Native. The tag names them in the made file. */
export const atAppleStart =
  (tag: string, newSrc: string): ConfigPlugin =>
  (config) =>
    withAppDelegate(config, (made) =>
      addLines(made, { tag, newSrc, anchor: /^ *let delegate = ReactNativeDelegate\(\)/, offset: 0 }),
    );
