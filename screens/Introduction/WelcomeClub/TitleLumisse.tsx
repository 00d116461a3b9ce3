import { useTranslation } from 'core-hooks';
import { duration } from 'core-theme';
import { Box, Stagger, Text, useTitleSize } from 'core-ui';

export function TitleLumisse() {
  const { t } = useTranslation();
  const titleSize = useTitleSize();
  return (
    <Box px="s24" gap="s16">
      <Stagger initialEnteringDelay={duration.d350 + 700} stagger={duration.d100} duration={duration.d350}>
        <Text fontSize={titleSize} fontWeight="heavy" textAlign="center" m={0}>
          {t('screens.onboarding.club.title')}
        </Text>
        <Text fontSize="sm" textAlign="center" m={0}>
          {t('screens.onboarding.club.subtitle')}
        </Text>
      </Stagger>
    </Box>
  );
}
