import { isShopAddress } from 'core-navigation';
import { useUserStore } from 'core-stores';
import { useImperativeHandle, useRef, useState } from 'react';
import { WebView as PhoneWebView } from 'react-native-webview';

import { forgetLeavers } from './forgetLeavers';
import type { WebViewProps } from './WebView.types';

/** A page of the web that shares the app's cookies. It learns where the phone is only while it is the shop's. */
export function WebView({ url, backgroundColor, ref }: WebViewProps) {
  const page = useRef<PhoneWebView>(null);
  const endedSessions = useUserStore.use.endedSessions();
  const [isShopPage, setIsShopPage] = useState(() => isShopAddress(url));
  useImperativeHandle(ref, () => ({ goBack: () => page.current?.goBack() }));
  return (
    <PhoneWebView
      ref={page}
      source={{ uri: url }}
      style={{ backgroundColor }}
      sharedCookiesEnabled
      thirdPartyCookiesEnabled
      allowsBackForwardNavigationGestures
      geolocationEnabled={isShopPage}
      onLoadStart={({ nativeEvent }) => setIsShopPage(isShopAddress(nativeEvent.url))}
      javaScriptEnabled
      injectedJavaScriptBeforeContentLoaded={forgetLeavers(endedSessions)}
      injectedJavaScriptBeforeContentLoadedForMainFrameOnly={false}
      startInLoadingState
    />
  );
}
