/*
 * Shows a line of red text with an error icon, and hands the same text to an announcement. It
 * takes no props: a caller shows it by rendering it, and it fades out when it is removed.
 */
import { useAnnouncement, useTranslation } from 'core-hooks';
import { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';

import { GlyphIcon } from '../../atoms/GlyphIcon';
import { ARow } from '../../atoms/Row';
import { Text } from '../../atoms/Text';

export function ErrorInfo() {
  const { t } = useTranslation();
  useAnnouncement(t('general.incorrectCode'));
  return (
    <ARow
      pt="s16"
      gap="s4"
      align="center"
      justify="center"
      entering={FadeIn}
      exiting={FadeOut}
      layout={LinearTransition.springify()}
      accessibilityRole="alert"
    >
      <GlyphIcon name="error" size={16} color="status.error" />
      <Text fontSize="xs" color="status.error" textAlign="center" flexShrink={1} m={0}>
        {t('general.incorrectCode')}
      </Text>
    </ARow>
  );
}
