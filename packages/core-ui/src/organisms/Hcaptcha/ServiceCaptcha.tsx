import ConfirmHcaptcha from '@hcaptcha/react-native-hcaptcha';
import { Config } from 'core-config';
import { useLayer } from 'core-hooks';
import { useTheme } from 'core-theme';
import { getDeviceLocale } from 'core-utils';
import { type ComponentProps, useEffect, useRef } from 'react';

import type { HcaptchaProps } from './Hcaptcha';
import { readOutcome } from './readOutcome';

type ServiceMessage = Parameters<ComponentProps<typeof ConfirmHcaptcha>['onMessage']>[0];

export function ServiceCaptcha({ onMessage }: HcaptchaProps) {
  const captcha = useRef<ConfirmHcaptcha>(null);
  const { colors, dark } = useTheme();
  useEffect(() => captcha.current?.show(), []);
  useLayer(true, () => onMessage('cancel'));

  const hear = ({ nativeEvent, success, markUsed }: ServiceMessage) => {
    // Otherwise the package would say "expired" two minutes after the token was used.
    markUsed?.();
    const outcome = readOutcome(nativeEvent.data, success);
    if (outcome) onMessage(outcome);
  };

  return (
    <ConfirmHcaptcha
      ref={captcha}
      siteKey={Config.HCAPTHA_SITE_KEY}
      baseUrl={Config.HCAPTHA_BASE_URL}
      languageCode={getDeviceLocale()}
      theme={dark ? 'dark' : 'light'}
      size="normal"
      backgroundColor="rgba(0, 0, 0, 0.4)"
      showLoading
      // Its page covers the backdrop. On an iPhone nothing else leads away from one that does not load.
      closableLoading
      loadingIndicatorColor={colors.singletons.white}
      onMessage={hear}
    />
  );
}
