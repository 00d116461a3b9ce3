import { useTranslation } from 'core-hooks';
import { introductionPictures } from 'core-resources';
import { duration } from 'core-theme';
import { Box, Image, Row, Stagger, Text, useTitleSize } from 'core-ui';

export function TitleTrovana() {
  const { t } = useTranslation();
  const titleSize = useTitleSize();
  return (
    <Box px="s16" gap="s12">
      <Stagger initialEnteringDelay={duration.d350 + 700} stagger={duration.d100} duration={duration.d350}>
        <Text fontFamily="orvek" fontSize={titleSize} textTransform="uppercase" color="singletons.white" m={0}>
          {t('screens.onboarding.club.title')}
        </Text>
        <Row align="center" gap="s8">
          <Image source={introductionPictures.members} width={72} height={24} />
          <Text fontSize="xs" color="singletons.white" flexShrink={1} m={0}>
            {t('screens.onboarding.club.benefit.subtitle')}
          </Text>
        </Row>
      </Stagger>
    </Box>
  );
}
