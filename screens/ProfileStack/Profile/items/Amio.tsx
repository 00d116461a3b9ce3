/*
 * Draws the chat sign as a padded button that opens the chat with light haptics. The sign has no
 * text, so the translated label names the button for screen readers.
 */
import { useTranslation } from 'core-hooks';
import { PressableOpacity, Svg } from 'core-ui';

import { useOpenAmioChat } from './useOpenAmioChat';

/** The chat behind a sign alone, for bars. */
export function Amio() {
  const { t } = useTranslation();
  return (
    <PressableOpacity
      opacityStrength="high"
      px="s16"
      py="s12"
      accessibilityRole="button"
      accessibilityLabel={t('screens.profile.startLiveChat')}
      onPress={useOpenAmioChat(true)}
    >
      <Svg name="chat" />
    </PressableOpacity>
  );
}
