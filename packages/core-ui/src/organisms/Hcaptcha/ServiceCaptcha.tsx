import ConfirmHcaptcha from '@hcaptcha/react-native-hcaptcha';
import { Config } from 'core-config';
import { useTheme } from 'core-theme';
import { getDeviceLocale } from 'core-utils';
import { useEffect, useRef } from 'react';
import type { WebViewMessageEvent } from 'react-native-webview';

import type { HcaptchaProps } from './Hcaptcha';

/** The service's own words for what the app calls otherwise. */
const WORDS: Record<string, string | undefined> = {
  cancel: 'cancel',
  'challenge-closed': 'cancel',
  'challenge-expired': 'cancel',
  expired: 'expired',
  error: 'error',
};

export function ServiceCaptcha({ onMessage }: HcaptchaProps) {
  const captcha = useRef<ConfirmHcaptcha>(null);
  const { singletons } = useTheme().colors;
  useEffect(() => captcha.current?.show(), []);

  const hear = (event: WebViewMessageEvent & { success?: boolean; markUsed?: () => void }) => {
    const text = event.nativeEvent.data;
    const word = WORDS[text];
    if (word) return onMessage(word);
    // It also tells when it opens. Only what it calls a success is a token.
    if (!event.success) return;
    event.markUsed?.();
    onMessage(text);
  };

  return (
    <ConfirmHcaptcha
      ref={captcha}
      siteKey={Config.HCAPTHA_SITE_KEY}
      baseUrl={Config.HCAPTHA_BASE_URL}
      languageCode={getDeviceLocale()}
      theme="light"
      size="normal"
      backgroundColor="rgba(0, 0, 0, 0.4)"
      showLoading
      loadingIndicatorColor={singletons.white}
      onMessage={hear}
    />
  );
}
