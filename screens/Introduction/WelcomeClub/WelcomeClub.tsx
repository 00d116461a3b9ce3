import { gqlClient, useLoyaltyQuery } from 'core-api';
import { Config } from 'core-config';
import { useStackLogin, useTranslation } from 'core-hooks';
import { introductionAnimations } from 'core-resources';
import { AuthRedirectType } from 'core-routes';
import { useUserStore } from 'core-stores';
import { duration } from 'core-theme';
import { AnswerButtons, Box, ClubBenefits, createDynamicComponent, FloatingDrawing, Stagger, StatusBar } from 'core-ui';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TitleLumisse } from './TitleLumisse';
import { TitleTrovana } from './TitleTrovana';

const Title = createDynamicComponent({ trovana: TitleTrovana, lumisse: TitleLumisse });

function Footer() {
  const { t } = useTranslation();
  const { goSignIn } = useStackLogin();
  const setIntroductionSeen = useUserStore.use.setIntroductionSeen();
  return (
    <AnswerButtons
      title={t('screens.onboarding.club.submit')}
      delay={duration.d400 + 700}
      onPress={() => goSignIn({ redirect: { type: AuthRedirectType.HOME }, source: 'introduction' })}
      onNotNow={() => setIntroductionSeen(true)}
    />
  );
}

/** The last step: into the club, or straight to the shop. */
export function WelcomeClub() {
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const benefits = useLoyaltyQuery(gqlClient).data?.loyalty?.benefits;
  return (
    <Box flex={1}>
      {Config.IS_LUMISSE && (
        <>
          <StatusBar />
          <FloatingDrawing source={introductionAnimations.club} />
        </>
      )}
      <Box flex={1} mt={top}>
        <Box wide h={height * 0.4} flexShrink={1}>
          {benefits && (
            <Stagger initialEnteringDelay={700} duration={duration.d350}>
              <ClubBenefits benefits={benefits} />
            </Stagger>
          )}
        </Box>
        <Title />
        <Box flex={1} minH="s16" />
        <Footer />
      </Box>
    </Box>
  );
}
