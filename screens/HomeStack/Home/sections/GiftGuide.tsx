import { createPromotion } from 'core-analytics';
import { useStackHome, useTranslation } from 'core-hooks';
import { Firebase } from 'core-services';
import { duration } from 'core-theme';
import { Box, Image, PressableScale, Row, Surface, Text } from 'core-ui';

import type { GiftGuideEvent } from '../sectionBuilder';
import { Section } from './Section';

function GiftGuideItem({ icon, name, title }: GiftGuideEvent) {
  const { goGiftGuide } = useStackHome();
  const press = () => {
    if (!name) return;
    Firebase.Analytics.logEvent('select_promotion', createPromotion({ creative_name: name }, 'homepageGiftGuide'));
    goGiftGuide(name);
  };
  return (
    <PressableScale scaleTo={0.96} unstable_pressDelay={duration.d50} cancelable={false} onPress={press}>
      <Surface>
        <Row align="center" gap="s12" p="s8">
          {icon ? <Image source={icon} recyclingKey={icon} width="s45" height="s45" borderRadius={4} /> : null}
          <Text flex={1} fontWeight="heavy">
            {title}
          </Text>
        </Row>
      </Surface>
    </PressableScale>
  );
}

export function GiftGuide({ data }: { data: GiftGuideEvent }) {
  const { t } = useTranslation();
  return (
    <Section title={t('screens.home.giftGuide.title')}>
      <Box px="s16">
        <GiftGuideItem {...data} />
      </Box>
    </Section>
  );
}
