import { Config } from 'core-config';
import { isSameSite, isShopAddress } from 'core-navigation';
import { useUserStore } from 'core-stores';
import { Logger } from 'core-utils';
import { useImperativeHandle, useRef, useState } from 'react';
import { Linking } from 'react-native';
import { WebView as PhoneWebView } from 'react-native-webview';

import { forgetLeavers } from './forgetLeavers';
import type { WebViewProps } from './WebView.types';

/** What a page shows in itself or in its frames. Any other address is for another app, such as that of a bank. */
const PAGES = /^(https?|about|blob|data):/i;
const OUR_LINKS = `${Config.SCHEME}:`;
const WALLET_RETURN = `${OUR_LINKS}//x-callback-url/paypal-sdk/`;

/** A page of the web that shares the app's cookies. It learns where the phone is only while it is the shop's. */
export function WebView({ url, backgroundColor, onNavigate, onMessage, renderFailure, ref }: WebViewProps) {
  const page = useRef<PhoneWebView<object>>(null);
  const endedSessions = useUserStore.use.endedSessions();
  const [isShopPage, setIsShopPage] = useState(() => isShopAddress(url));
  useImperativeHandle(ref, () => ({ goBack: () => page.current?.goBack() }));
  const decide = (address: string) => {
    if (PAGES.test(address)) return true;
    // Strangers' pages may not steer our own app. Phones don't tell capitals apart here.
    const isForUs = address.toLowerCase().startsWith(OUR_LINKS);
    if (!isForUs || isShopPage || address.startsWith(WALLET_RETURN))
      Linking.openURL(address).catch(Logger.sentry.captureException);
    return false;
  };
  return (
    <PhoneWebView
      ref={page}
      source={{ uri: url }}
      style={{ backgroundColor }}
      sharedCookiesEnabled
      thirdPartyCookiesEnabled
      allowsBackForwardNavigationGestures
      geolocationEnabled={isShopPage}
      // What isn't listed would be opened without asking us.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => decide(request.url)}
      onNavigationStateChange={(state) => onNavigate?.(state.url)}
      onLoadStart={({ nativeEvent }) => setIsShopPage(isShopAddress(nativeEvent.url))}
      onMessage={onMessage && (({ nativeEvent }) => isSameSite(nativeEvent.url, url) && onMessage(nativeEvent.data))}
      javaScriptEnabled
      injectedJavaScriptBeforeContentLoaded={forgetLeavers(endedSessions)}
      injectedJavaScriptBeforeContentLoadedForMainFrameOnly={false}
      startInLoadingState
      renderError={renderFailure && (() => renderFailure(() => page.current?.reload()))}
    />
  );
}
