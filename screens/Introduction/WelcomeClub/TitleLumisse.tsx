import { useTranslation } from 'core-hooks';
import { duration } from 'core-theme';
import { Box, Stagger, Text } from 'core-ui';

export function TitleLumisse() {
  const { t } = useTranslation();
  return (
    <Box px="s24" gap="s16">
      <Stagger initialEnteringDelay={duration.d350 + 700} stagger={duration.d100} duration={duration.d350}>
        <Text fontSize="2xl" fontWeight="heavy" textAlign="center" m={0}>
          {t('screens.onboarding.club.title')}
        </Text>
        <Text fontSize="sm" textAlign="center" m={0}>
          {t('screens.onboarding.club.subtitle')}
        </Text>
      </Stagger>
    </Box>
  );
}
