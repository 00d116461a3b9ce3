import { isSameSite, isShopAddress } from 'core-navigation';
import { useUserStore } from 'core-stores';
import { useImperativeHandle, useRef, useState } from 'react';
import { WebView as PhoneWebView } from 'react-native-webview';

import { forgetLeavers } from './forgetLeavers';
import { useAddresses } from './useAddresses';
import type { WebViewProps } from './WebView.types';

/** A page of the web that shares the app's cookies. It learns where the phone is only while it is the shop's. */
export function WebView({ url, backgroundColor, onNavigate, onMessage, renderFailure, ref }: WebViewProps) {
  const page = useRef<PhoneWebView<object>>(null);
  const endedSessions = useUserStore.use.endedSessions();
  const [isShopPage, setIsShopPage] = useState(() => isShopAddress(url));
  const mayLoad = useAddresses(page, isShopPage);
  const lastAddress = useRef(url);
  const [revival, setRevival] = useState({ count: 0, url, address: url });
  // Phones end pages to get room for another app, such as that of a bank. To reload one would begin at its first address.
  const revive = () => setRevival({ count: revival.count + 1, url, address: lastAddress.current });
  useImperativeHandle(ref, () => ({ goBack: () => page.current?.goBack() }));
  return (
    <PhoneWebView
      key={revival.count}
      ref={page}
      source={{ uri: revival.url === url ? revival.address : url }}
      style={{ backgroundColor }}
      sharedCookiesEnabled
      thirdPartyCookiesEnabled
      allowsBackForwardNavigationGestures
      geolocationEnabled={isShopPage}
      // What isn't listed would be opened without asking us.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => mayLoad(request.url)}
      // A link that opens a new window would leave the app.
      setSupportMultipleWindows={false}
      onNavigationStateChange={(state) => {
        lastAddress.current = state.url;
        onNavigate?.(state.url);
      }}
      onLoadStart={({ nativeEvent }) => setIsShopPage(isShopAddress(nativeEvent.url))}
      onContentProcessDidTerminate={revive}
      onRenderProcessGone={revive}
      onMessage={onMessage && (({ nativeEvent }) => isSameSite(nativeEvent.url, url) && onMessage(nativeEvent.data))}
      javaScriptEnabled
      injectedJavaScriptBeforeContentLoaded={forgetLeavers(endedSessions)}
      injectedJavaScriptBeforeContentLoadedForMainFrameOnly={false}
      startInLoadingState
      renderError={renderFailure && (() => renderFailure(() => page.current?.reload()))}
    />
  );
}
