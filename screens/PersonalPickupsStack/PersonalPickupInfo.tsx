import { duration } from 'core-theme';
import { ARow, GlyphIcon, type GlyphName, Text } from 'core-ui';
import { FadeIn } from 'react-native-reanimated';

const Note = ({ icon, delay, text }: { icon: GlyphName; delay: number; text: string }) => (
  <ARow align="center" gap="s12" entering={FadeIn.delay(delay)}>
    <GlyphIcon name={icon} />
    <Text flexShrink={1} m={0}>
      {text}
    </Text>
  </ARow>
);

export const PersonalPickupInfo = ({ infoText, warningText }: { infoText: string; warningText: string }) => (
  <>
    <Note icon="access-alarm" delay={duration.d450} text={infoText} />
    <Note icon="circle-exclamation" delay={duration.d550} text={warningText} />
  </>
);
