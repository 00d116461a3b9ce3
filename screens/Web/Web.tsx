import { type RouteProp, useRoute } from '@react-navigation/native';
import { useBackHandler, useSafeGoBack } from 'core-hooks';
import type { RootParamList } from 'core-navigation';
import { getColor, useTheme } from 'core-theme';
import { Box, TopNavigation, WebView, type WebViewHandle } from 'core-ui';
import { isWebAddress, Logger } from 'core-utils';
import { useEffect, useRef } from 'react';

/** Shows one page of the web. Only web pages: a link can ask for any address. */
export function Web() {
  const { params } = useRoute<RouteProp<RootParamList, 'Web'>>();
  const theme = useTheme();
  const goBack = useSafeGoBack();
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
    <Box flex={1} bg="background">
      <TopNavigation divider accessoryLeft={<TopNavigation.Close onPress={goBack} />} />
      {url && (
        <WebView ref={page} url={url} backgroundColor={getColor(theme, params.backgroundColor ?? 'background')} />
      )}
    </Box>
  );
}
