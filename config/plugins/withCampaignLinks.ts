import { type ConfigPlugin, withAppDelegate, withMainActivity } from 'expo/config-plugins';

import { addLines } from './addLines';

/** So links of campaigns are marked. Others can hold the key of an order, a payment or a new password. */
const CAMPAIGN = '"[?&](pid=|media_source=|deep_link_)"';

/**
 * From here the app reads the link that started it (`platformLinks.ts`). Expo keeps it there as well, but never forgets it,
 * and misses one that comes while the app still loads.
 */
const KEEP_LINK = '    expo.modules.linking.ExpoLinkingModule.initialURL = intent.data';
const HIDE_LINK = `    if (intent.data != null && !Regex(${CAMPAIGN}).containsMatchIn(intent.dataString.orEmpty())) {
      setIntent(android.content.Intent(android.content.Intent.ACTION_MAIN).putExtras(intent))
    }`;

/** What AppsFlyer's own plugin has written for Apple's phones, and where the address stands there. */
const HANDOVERS = {
  'AppsFlyerAttribution.shared().handleOpen(url, options: options)': 'url.absoluteString',
  'AppsFlyerAttribution.shared().continue(userActivity, restorationHandler: nil)':
    'userActivity.webpageURL?.absoluteString',
};

/**
 * AppsFlyer tells its server of each link by its whole address, so it learns only of those that are for it. On Android it
 * looks for one in the activity whenever the app comes to the front; Apple's phones hand them over.
 */
export const withCampaignLinks: ConfigPlugin = (config) => {
  const withAndroid = withMainActivity(config, (made) => {
    for (const method of ['onCreate', 'onNewIntent']) {
      const anchor = new RegExp(`super\\.${method}\\(`);
      addLines(made, { tag: `kept-link-${method}`, newSrc: KEEP_LINK, anchor, offset: 0 });
      addLines(made, { tag: `hidden-link-${method}`, newSrc: HIDE_LINK, anchor, offset: 1 });
    }
    return made;
  });

  return withAppDelegate(withAndroid, (made) => {
    for (const [handover, address] of Object.entries(HANDOVERS)) {
      if (!made.modResults.contents.includes(handover)) throw new Error(`The AppDelegate lacks ${handover}`);
      const isOfCampaign = `${address}.range(of: ${CAMPAIGN}, options: .regularExpression) != nil`;
      made.modResults.contents = made.modResults.contents.replace(handover, `if ${isOfCampaign} { ${handover} }`);
    }
    return made;
  });
};
