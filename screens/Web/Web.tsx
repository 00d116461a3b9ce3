import { type RouteProp, useRoute } from '@react-navigation/native';
import { useBackHandler } from 'core-hooks';
import type { RootParamList } from 'core-navigation';
import { getColor, useTheme } from 'core-theme';
import { Screen, WebView, type WebViewHandle } from 'core-ui';
import { isWebAddress, Logger } from 'core-utils';
import { useEffect, useRef } from 'react';

/** Shows one page of the web. Only web pages: a link can ask for any address. */
export function Web() {
  const { params } = useRoute<RouteProp<RootParamList, 'Web'>>();
  const theme = useTheme();
  const page = useRef<WebViewHandle>(null);
  const url = isWebAddress(params?.url) ? params.url : undefined;

  useBackHandler(() => {
    if (!page.current) return false;
    page.current.goBack();
    return true;
  });
  useEffect(() => {
    if (!url) Logger.sentry.captureMessage(`Web - the address of the page is missing: ${params?.url}`);
  }, [url, params?.url]);

  return (
    <Screen exit="Close">
      {url && (
        <WebView ref={page} url={url} backgroundColor={getColor(theme, params.backgroundColor ?? 'background')} />
      )}
    </Screen>
  );
}
