/*
 * Opens the address from the route in a web view, and leaves the screen empty but closable if the
 * address is refused. The phone's back button is handed to the page's own history first.
 */
import { useBackHandler, useParams } from 'core-hooks';
import { getColor, useTheme } from 'core-theme';
import { FailedWebPage, Screen, WebView, type WebViewHandle } from 'core-ui';
import { isWebAddress, Logger } from 'core-utils';
import { useEffect, useRef } from 'react';

/** Shows one page of the web. Only web pages: a link can ask for any address. */
export function Web() {
  const { url: address, backgroundColor = 'background' } = useParams('Web');
  const theme = useTheme();
  const page = useRef<WebViewHandle>(null);
  const url = isWebAddress(address) ? address : undefined;

  // False lets the usual back action run when no page is mounted. With a page the press counts as
  // handled, even if its history has nothing left.
  useBackHandler(() => {
    if (!page.current) return false;
    page.current.goBack();
    return true;
  });
  useEffect(() => {
    if (!url) Logger.sentry.captureMessage(`Web - the address of the page is missing: ${address}`);
  }, [url, address]);

  return (
    <Screen exit="Close">
      {url && (
        <WebView
          ref={page}
          url={url}
          backgroundColor={getColor(theme, backgroundColor)}
          renderFailure={(retry) => <FailedWebPage onPress={retry} />}
        />
      )}
    </Screen>
  );
}
