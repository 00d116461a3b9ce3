import { useLatest } from 'core-hooks';
import { useEffect } from 'react';

import type { HcaptchaProps } from './Hcaptcha';

/** The service has a page for phones only. */
export function ServiceCaptcha({ onMessage }: HcaptchaProps) {
  const tell = useLatest(onMessage);
  useEffect(() => tell('error'), [tell]);
  return null;
}
