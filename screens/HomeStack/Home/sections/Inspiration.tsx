import { createPromotion } from 'core-analytics';
import { useStackHome, useTranslation } from 'core-hooks';
import { inspirationPictures } from 'core-resources';
import { Firebase } from 'core-services';
import { useUserStore } from 'core-stores';
import { duration } from 'core-theme';
import { Box, Center, Image, PressableOpacity, Svg, Text, testID } from 'core-ui';

export function Inspiration() {
  const { t } = useTranslation();
  const { goInspiration } = useStackHome();
  const gender = useUserStore.use.gender();
  const picture = gender === 'MEN' || gender === 'WOMEN' ? inspirationPictures[gender] : inspirationPictures.UNISEX;

  const press = () => {
    const promotion = createPromotion(
      { creative_name: t('general.inspiration'), creative_slot: 0 },
      'homepageInspiration',
    );
    Firebase.Analytics.logEvent('select_promotion', promotion);
    goInspiration();
  };

  return (
    <Box pt="s36">
      <PressableOpacity
        opacityStrength="low"
        unstable_pressDelay={duration.d50}
        onPress={press}
        accessibilityLabel={t('general.inspiration')}
        testID={testID.home.inspiration}
      >
        <Image source={picture} width="100%" style={{ aspectRatio: 1 }} />
        <Center absolute inset={0} pointerEvents="none">
          <Box>
            <Box absolute top={-10} right={-16}>
              <Svg name="curve" />
            </Box>
            <Text color="singletons.white" fontFamily="orvek" fontSize="3xl" textTransform="uppercase" m={0}>
              {t('general.inspiration')}
            </Text>
          </Box>
        </Center>
      </PressableOpacity>
    </Box>
  );
}
