/*
 * Draws the club's card: the brand's sign, what registration brings, and buttons to sign in or to
 * see the benefits. The loyalty query fills the voucher and the percentage. Until it answers, the
 * same lines are laid out from USUAL but stay invisible, so the card keeps its height.
 */
import { gqlClient, useLoyaltyQuery } from 'core-api';
import { Config } from 'core-config';
import { navigate, useAppNavigation, useStackLogin, useTranslation } from 'core-hooks';
import { introductionPictures } from 'core-resources';
import { Routes } from 'core-routes';
import { Box, Button, Image, Row, Svg, Text, testID } from 'core-ui';
import { formatCurrency } from 'core-utils';

/** As long as what the shop mostly says. Unseen, it keeps the room for it, or the rows below would move under a finger. */
const USUAL = { registrationVoucher: { voucherValue: { amount: 10, currency: 'EUR' } }, cashbackPercentage: 5 };

/** Invites guests into the club. */
export function ProfileSectionListSectionItemClub() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { goSignIn } = useStackLogin();
  const { data } = useLoyaltyQuery(gqlClient);
  // USUAL serves only while there is no data at all. An answer without loyalty is taken as it is:
  // the voucher line is left out and the percentage reads 0%.
  const loyalty = data ? data.loyalty : USUAL;
  const voucher = loyalty?.registrationVoucher?.voucherValue;

  // Opacity hides the lines from the eye yet keeps their room, and aria-hidden keeps them from
  // screen readers, so nobody is told amounts that the shop has not sent. If the query fails
  // without data, they stay hidden and both buttons still work.
  return (
    <Box bg="primary.base" borderRadius="rb8" px="s16" py="s24" align="center">
      {Config.IS_TROVANA ? (
        <Svg name="trovana-club" size="s16" color="singletons.white" />
      ) : (
        <Text fontWeight="heavy" color="singletons.white" textTransform="uppercase">
          {t('general.lumisse.fam')}
        </Text>
      )}
      <Box opacity={data ? 1 : 0} aria-hidden={!data}>
        {voucher && (
          <Text fontWeight="heavy" color="singletons.white" textAlign="center" pt="s12">
            {t('screens.profile.voucher', { price: formatCurrency(voucher.amount, voucher.currency) })}
          </Text>
        )}
        <Text fontSize="2xs" color="singletons.white" textAlign="center">
          {t('screens.profile.percentage', { percentage: `${loyalty?.cashbackPercentage ?? 0}%` })}
        </Text>
      </Box>
      <Box wide gap="s16" py="s16">
        <Button
          variant="solidLight"
          onPress={() => goSignIn({ source: 'user_profile' })}
          testID={testID.profile.signIn}
        >
          {t('screens.onboarding.club.submit')}
        </Button>
        <Button variant="light" onPress={() => navigate(navigation, Routes.BENEFITS)}>
          {t('screens.profile.showBenefits')}
        </Button>
      </Box>
      <Row align="center" gap="s8">
        <Image source={introductionPictures.members} width={72} height="s24" />
        <Text flexShrink={1} fontSize="2xs" color="singletons.white" m={0}>
          {t('screens.onboarding.club.benefit.subtitle')}
        </Text>
      </Row>
    </Box>
  );
}
