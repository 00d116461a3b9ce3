import { openShareSheet } from 'core-services';
import { getColor, useTheme } from 'core-theme';
import { Logger } from 'core-utils';

import { useAlert } from './useAlert';
import { useClipboard } from './useClipboard';
import { useTranslation } from './useTranslation';

export function useShare() {
  const theme = useTheme();
  const { t } = useTranslation();
  const alert = useAlert();
  const { copyToClipboard } = useClipboard();

  return async (message: string | null | undefined, title = '', tintColor = getColor(theme, 'primary.base')) => {
    if (!message) {
      Logger.sentry.captureMessage('Could not create share url');
      return;
    }
    try {
      if (await openShareSheet({ message, title }, { tintColor })) return;
      // Browsers on a desk have no share sheet: the text is shown, ready to be pasted.
      await copyToClipboard(message);
      alert({ title: title || t('general.share'), message, buttons: [{ text: t('general.close') }] });
    } catch (error) {
      Logger.sentry.captureException(error);
    }
  };
}
