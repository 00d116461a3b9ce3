import { Config } from 'core-config';
import { useBoolean } from 'core-hooks';
import { type Ref, useImperativeHandle } from 'react';

import { DevelopmentCaptcha } from './DevelopmentCaptcha';
import { ServiceCaptcha } from './ServiceCaptcha';

/** How long the service knows a token, in milliseconds. */
export const HCAPTCHA_EXPIRATION_TIME = 120_000;

export interface HcaptchaHandle {
  open: () => void;
  hide: () => void;
}

export interface HcaptchaProps {
  /** Gets the token, or "cancel", "expired" or "error". */
  onMessage: (text: string) => void;
}

const Captcha = Config.HCAPTHA_SITE_KEY === 'development' ? DevelopmentCaptcha : ServiceCaptcha;

/** Asks whether a human is there. It closes with the first answer. */
export function Hcaptcha({ onMessage, ref }: HcaptchaProps & { ref?: Ref<HcaptchaHandle> }) {
  const [isOpen, setIsOpen] = useBoolean();
  useImperativeHandle(ref, () => ({ open: () => setIsOpen(true), hide: () => setIsOpen(false) }));
  return isOpen ? (
    <Captcha
      onMessage={(text) => {
        setIsOpen(false);
        onMessage(text);
      }}
    />
  ) : null;
}
