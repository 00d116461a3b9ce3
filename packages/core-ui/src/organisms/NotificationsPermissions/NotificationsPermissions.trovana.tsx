import { useTranslation } from 'core-hooks';
import { introductionPictures } from 'core-resources';
import { duration } from 'core-theme';
import { useWindowDimensions } from 'react-native';
import { FadeIn } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ABox, Box } from '../../atoms/Box';
import { Image } from '../../atoms/Image';
import { Stagger } from '../../atoms/Stagger';
import { Text } from '../../atoms/Text';
import { AnswerButtons } from './AnswerButtons';
import type { NotificationsPermissionsProps } from './types';
import { useTitleSize } from './useTitleSize';

const DELAY = 800;

export function NotificationsPermissionsTrovana({
  isLoading,
  handleContinue,
  handleMaybeLater,
  title,
  subtitle,
  image = introductionPictures.notification,
}: NotificationsPermissionsProps) {
  const { t } = useTranslation();
  const titleSize = useTitleSize();
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  return (
    <Box flex={1} bg="primary.base" pt={top}>
      <ABox wide px="s36" h={height * 0.4} flexShrink={1} entering={FadeIn.delay(DELAY).duration(duration.d350)}>
        <Image source={image} contentFit="contain" width="100%" height="100%" />
      </ABox>
      <Box px="s16" pt="s16" gap="s8">
        <Stagger initialEnteringDelay={duration.d350 + DELAY} stagger={duration.d100} duration={duration.d350}>
          <Text
            fontFamily="orvek"
            fontSize={titleSize}
            textTransform="uppercase"
            color="singletons.white"
            pr="s45"
            m={0}
          >
            {title ?? t('screens.onboarding.getNotified')}
          </Text>
          <Text fontSize="md" color="singletons.white" m={0}>
            {subtitle ?? t('screens.onboarding.tapNotified.trovana')}
          </Text>
        </Stagger>
      </Box>
      <Box flex={1} minH="s16" />
      <AnswerButtons
        title={t('general.notifyMe')}
        delay={duration.d400 + DELAY}
        isLoading={isLoading}
        onPress={handleContinue}
        onNotNow={handleMaybeLater}
      />
    </Box>
  );
}
