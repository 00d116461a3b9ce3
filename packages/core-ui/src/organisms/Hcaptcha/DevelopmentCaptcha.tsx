import { Config } from 'core-config';
import { useTheme } from 'core-theme';
import { getDeviceLocale } from 'core-utils';

import { Box } from '../../atoms/Box';
import { ModalWindow } from '../../atoms/Modal/ModalWindow';
import { WebView } from '../../atoms/WebView';
import type { HcaptchaProps } from './Hcaptcha';

const WORDS = ['cancel', 'expired', 'error'];
const TOKEN = /^human-[\da-f]+$/;

/** The sample shop's page in place of the outside service's. */
export function DevelopmentCaptcha({ onMessage }: HcaptchaProps) {
  const { dark } = useTheme();
  return (
    <ModalWindow isVisible onClose={() => onMessage('cancel')}>
      <Box flex={1} style={{ backgroundColor: 'rgba(0, 0, 0, 0.4)' }}>
        <WebView
          url={`${Config.HCAPTHA_BASE_URL}?hl=${getDeviceLocale()}&theme=${dark ? 'dark' : 'light'}`}
          backgroundColor="transparent"
          onMessage={(text) => {
            if (WORDS.includes(text) || TOKEN.test(text)) onMessage(text);
          }}
        />
      </Box>
    </ModalWindow>
  );
}
