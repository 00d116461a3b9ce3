import { useIsFocused } from '@react-navigation/native';
import { gqlClient, useLoyaltyQuery } from 'core-api';
import { byBrand, Config } from 'core-config';
import {
  useIsUserAuthenticated,
  useSafeGoBack,
  useStackLogin,
  useStackProfile,
  useTopNavigationHeight,
  useTranslation,
} from 'core-hooks';
import { headingCase } from 'core-theme';
import {
  Box,
  Button,
  Center,
  ClubBenefits,
  Divider,
  Footer,
  Loaded,
  PressableOpacity,
  Row,
  ScrollView,
  Skeleton,
  StatusBar,
  Svg,
  Text,
  TopNavigation,
  Unfolding,
  useFold,
  VIPBenefits,
} from 'core-ui';
import { compositionKey, formatCurrency, isString, removeInvisibleCharacters } from 'core-utils';
import { Fragment, useEffect, useState } from 'react';

/** The main brand's page is dark, the second one's light. */
const BACKGROUND = byBrand({ trovana: 'primary.base', lumisse: 'secondary.base' });
const COLOR = byBrand({ trovana: 'singletons.white', lumisse: 'textPrimary' });

const Title = ({ children }: { children: string }) => (
  <Text fontSize="md" fontWeight="heavy" color={COLOR} textAlign="center" textTransform={headingCase} m={0}>
    {children}
  </Text>
);

function FAQAccordion({ question, answer }: { question: string; answer: string }) {
  const { toggle, ...fold } = useFold();
  return (
    <Box px="s16">
      <PressableOpacity onPress={toggle} accessibilityState={{ expanded: fold.isOpen }} wide>
        <Row align="center" justify="space-between" gap="s12" py="s16">
          <Text flex={1} fontSize="xs" fontWeight="heavy" color={COLOR} textTransform={headingCase} m={0}>
            {removeInvisibleCharacters(question)}
          </Text>
          <Unfolding.Arrow progress={fold.progress} color={COLOR} />
        </Row>
      </PressableOpacity>
      <Unfolding {...fold}>
        <Text fontSize="2xs" color="textTertiary" m={0} pb="s16">
          {removeInvisibleCharacters(answer)}
        </Text>
      </Unfolding>
    </Box>
  );
}

function VIPLevel({ price }: { price: string }) {
  const { t } = useTranslation();
  return (
    <Box py="s36" px="s16" gap="s24">
      {Config.IS_TROVANA && (
        <Center absolute inset={0} pointerEvents="none" style={{ transform: [{ scale: 1.2 }] }}>
          <Svg name="vip-curve" />
        </Center>
      )}
      <Box align="center" gap="s12">
        {Config.IS_TROVANA && <Svg name="vip" />}
        <Title>{t('screens.club.title')}</Title>
        {price ? (
          <Text color={COLOR} textAlign="center" m={0}>
            {t('screens.club.subtitle', { price })}
          </Text>
        ) : null}
      </Box>
      <VIPBenefits />
    </Box>
  );
}

/** Who has entered the club from here needs no more invitation. */
function useLeaveAsMember(leave: () => void) {
  const isSignedIn = useIsUserAuthenticated();
  const isFocused = useIsFocused();
  const [wasGuest] = useState(!isSignedIn);
  const hasEntered = wasGuest && isSignedIn && isFocused;
  useEffect(() => {
    if (hasEntered) leave();
  }, [hasEntered, leave]);
}

/** Its words are dark, as everywhere else. */
const FAILURE = { m: 's16', bg: 'surface.light', borderRadius: 'rb8' } as const;

const skeleton = (
  <Box p="s16" gap="s24">
    <Skeleton type="dark" borderRadius="rb8" wide h={280} />
    <Skeleton type="dark" borderRadius="rb8" wide h={160} />
  </Box>
);

/** Shows guests what the club is. */
export function Benefits() {
  const { t } = useTranslation();
  const { goSignIn } = useStackLogin();
  const { goClub } = useStackProfile();
  const isSignedIn = useIsUserAuthenticated();
  const goBack = useSafeGoBack();
  const { height } = useTopNavigationHeight();
  const query = useLoyaltyQuery(gqlClient);
  useLeaveAsMember(goBack);

  return (
    <Box flex={1} bg={BACKGROUND}>
      <StatusBar isDark={Config.IS_TROVANA} />
      <Box absolute top={0} left={0} right={0} zIndex="z10" pointerEvents="box-none">
        <TopNavigation
          transparent
          accessoryRight={
            <TopNavigation.Close
              onPress={goBack}
              color={byBrand({ trovana: 'singletons.white', lumisse: 'primary.base' })}
            />
          }
        />
      </Box>
      <ScrollView>
        <Box h={height} />
        <Box px="s16">
          <Title>{t('screens.benefits.title')}</Title>
        </Box>
        <Text color={COLOR} textAlign="center" px="s16">
          {t(byBrand({ trovana: 'screens.benefits.subtitle', lumisse: 'screens.benefits.subtitle.lumisse' }))}
        </Text>
        <Box {...(query.isLoadingError && FAILURE)}>
          <Loaded query={query} skeleton={skeleton} failure="section">
            {({ loyalty }) => {
              const questions = (loyalty?.faq ?? []).flatMap(({ question, answer }) =>
                isString(question) && isString(answer) ? [{ question, answer }] : [],
              );
              const threshold = loyalty?.vipThresholdScore;
              return (
                <>
                  <ClubBenefits benefits={loyalty?.benefits ?? []} />
                  <VIPLevel price={formatCurrency(threshold?.amount, threshold?.currency)} />
                  {questions.length > 0 && <Divider bg="divider.xDark" />}
                  {questions.map((entry, index) => (
                    <Fragment key={compositionKey(entry.question, index)}>
                      <FAQAccordion {...entry} />
                      <Divider bg="divider.xDark" />
                    </Fragment>
                  ))}
                </>
              );
            }}
          </Loaded>
        </Box>
        <Box h={200} />
      </ScrollView>
      <Footer isFloating bg={BACKGROUND} px="s16" pt="s12">
        <Button
          variant={byBrand({ trovana: 'solidLight', lumisse: 'solid' })}
          // A link brings members here, too.
          onPress={() => (isSignedIn ? goClub() : goSignIn({ source: 'user_profile' }))}
        >
          {t('general.enterClub')}
        </Button>
      </Footer>
    </Box>
  );
}
