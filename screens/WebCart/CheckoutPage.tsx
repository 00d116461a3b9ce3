import { useBackHandler } from 'core-hooks';
import { getSearchParams, isShopAddress } from 'core-navigation';
import { Center, FailedWebPage, InfoPanelError, WebView, type WebViewHandle } from 'core-ui';
import { hideLinks, Logger } from 'core-utils';
import { useEffect, useRef } from 'react';

import { logAnalyticsEvents } from './checkoutSteps';

/** A bank's address can hold the words in its query, and a stranger's page anywhere. */
const isThankYouPage = (address: string) =>
  isShopAddress(address) && (address.split(/[?#]/)[0] ?? '').includes('/thank-you');

interface Props {
  url: string | null | undefined;
  backgroundColor?: string;
  /** The phone's back button leaves the first page. Otherwise it does nothing there. */
  canLeave?: boolean;
  /** The website has thanked for this order. */
  onOrdered: (order: { orderId: string; secureKey: string }) => void;
}

/** The website's own checkout or payment page. Banks' pages may follow in it. */
export function CheckoutPage({ url, backgroundColor, canLeave = false, onOrdered }: Props) {
  const page = useRef<WebViewHandle>(null);
  const lastAddress = useRef<string>(undefined);
  const hasEnded = useRef(false);
  const isOfShop = isShopAddress(url);

  useBackHandler(() => {
    const hasTurned = page.current?.goBack();
    return page.current !== null && (hasTurned || !canLeave);
  });
  useEffect(() => {
    if (!isOfShop) Logger.sentry.captureMessage(`WebCart URL is not defined - ${hideLinks(String(url))}`);
  }, [isOfShop, url]);

  const visit = (address: string) => {
    void logAnalyticsEvents(address, lastAddress.current);
    const isNew = address !== lastAddress.current;
    lastAddress.current = address;
    if (!isNew || hasEnded.current || !isThankYouPage(address)) return;
    const query = getSearchParams(address);
    const orderId = query.get('orderId');
    const secureKey = query.get('secureKey');
    if (!orderId || !secureKey) {
      Logger.sentry.captureMessage('WebCart orderId or secureKey is not defined');
      return;
    }
    hasEnded.current = true;
    onOrdered({ orderId, secureKey });
  };

  if (!url || !isOfShop) {
    return (
      <Center flex={1}>
        <InfoPanelError type="error" />
      </Center>
    );
  }
  return (
    <WebView
      ref={page}
      url={url}
      backgroundColor={backgroundColor}
      onNavigate={visit}
      renderFailure={(retry) => <FailedWebPage onPress={retry} />}
    />
  );
}
