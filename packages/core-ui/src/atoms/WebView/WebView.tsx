import { useImperativeHandle, useRef } from 'react';
import { WebView as PhoneWebView } from 'react-native-webview';

import type { WebViewProps } from './WebView.types';

/** A page of the web that shares the app's cookies. */
export function WebView({ url, backgroundColor, ref }: WebViewProps) {
  const page = useRef<PhoneWebView>(null);
  useImperativeHandle(ref, () => ({ goBack: () => page.current?.goBack() }));
  return (
    <PhoneWebView
      ref={page}
      source={{ uri: url }}
      style={{ backgroundColor }}
      sharedCookiesEnabled
      thirdPartyCookiesEnabled
      allowsBackForwardNavigationGestures
      geolocationEnabled
      javaScriptEnabled
      startInLoadingState
    />
  );
}
