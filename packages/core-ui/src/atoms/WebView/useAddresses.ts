import { Config } from 'core-config';
import { Logger } from 'core-utils';
import type { RefObject } from 'react';
import { Linking } from 'react-native';
import type { WebView } from 'react-native-webview';

import { readIntent } from './readIntent';

/** What a page shows in itself or in its frames. Any other address is for another app, such as that of a bank. */
const PAGES = /^(https?|about|blob|data):/i;
const OUR_LINKS = `${Config.SCHEME}:`;
const WALLET_RETURN = `${OUR_LINKS}//x-callback-url/paypal-sdk/`;

/** Answers whether a page may load an address itself, and gives the others to the apps that they are for. */
export function useAddresses(page: RefObject<WebView<object> | null>, isShopPage: boolean) {
  /** The page asks for it as if by itself, so it has to pass here like any other. */
  const lead = (address: string) =>
    page.current?.injectJavaScript(`location.assign(${JSON.stringify(address)}); true;`);

  const openApp = async (address: string, otherwise?: string) => {
    // Strangers' pages may not steer our own app. Phones don't tell capitals apart here.
    const isForUs = address.toLowerCase().startsWith(OUR_LINKS);
    if (isForUs && !isShopPage && !address.startsWith(WALLET_RETURN)) return;
    try {
      await Linking.openURL(address);
    } catch (error) {
      if (otherwise) lead(otherwise);
      else Logger.sentry.captureException(error);
    }
  };

  return (address: string) => {
    if (PAGES.test(address)) return true;
    const { app, otherwise } = readIntent(address) ?? { app: address };
    if (PAGES.test(app)) lead(app);
    else void openApp(app, otherwise);
    return false;
  };
}
