import { useTranslation } from 'core-hooks';
import { introductionAnimations } from 'core-resources';
import { duration } from 'core-theme';
import { firstLetterToUpperCase } from 'core-utils';
import { useWindowDimensions } from 'react-native';
import { FadeIn } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ABox, Box } from '../../atoms/Box';
import { LottieBox } from '../../atoms/LottieBox';
import { Stagger } from '../../atoms/Stagger';
import { StatusBar } from '../../atoms/StatusBar';
import { Text } from '../../atoms/Text';
import { AnswerButtons } from './AnswerButtons';
import { FloatingDrawing } from './FloatingDrawing';
import type { NotificationsPermissionsProps } from './types';
import { useTitleSize } from './useTitleSize';

const Tags = () => <FloatingDrawing source={introductionAnimations.tags} />;

export function NotificationsPermissionsLumisse({
  isLoading,
  handleContinue,
  handleMaybeLater,
  title,
  subtitle,
}: NotificationsPermissionsProps) {
  const { t } = useTranslation();
  const titleSize = useTitleSize();
  const { width, height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  return (
    <Box flex={1} bg="surface.light" pt={top}>
      <StatusBar />
      <Tags />
      <Box wide h={width} flexShrink={1} justify="center">
        <ABox px="s16" h={height * 0.4} flexShrink={1} entering={FadeIn.delay(800).duration(duration.d350)}>
          <LottieBox source={introductionAnimations.messages} loop={false} resizeMode="contain" />
        </ABox>
      </Box>
      <Box px="s42">
        <Stagger initialEnteringDelay={duration.d450} stagger={duration.d200} duration={duration.d350}>
          <Text fontSize={titleSize} fontWeight="heavy" textAlign="center" m={0} pb="s36">
            {firstLetterToUpperCase(title ?? t('screens.onboarding.getNotified'))}
          </Text>
          <Text fontSize="sm" textAlign="center" m={0}>
            {subtitle ?? t('screens.onboarding.tapNotified.lumisse')}
          </Text>
        </Stagger>
      </Box>
      <Box flex={1} minH="s16" />
      <AnswerButtons
        title={t('general.notifyMe')}
        delay={duration.d400 + 800}
        isLoading={isLoading}
        onPress={handleContinue}
        onNotNow={handleMaybeLater}
      />
    </Box>
  );
}
