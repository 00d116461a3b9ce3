import type { PublicVoucherDataFragment } from 'core-api';
import { useIsUserAuthenticated, useStackLogin, useTranslation } from 'core-hooks';
import { ABox, CopyButton, PressableOpacity, Row, Text } from 'core-ui';
import { formatCurrency } from 'core-utils';
import { FadeIn } from 'react-native-reanimated';

import { HiddenCode } from './HiddenCode';

type Props = Pick<
  PublicVoucherDataFragment,
  'code' | 'resultPrice' | 'currencyCode' | 'loginRequired' | 'mobileAppOnly'
>;

function SignIn() {
  const { t } = useTranslation();
  const { goSignIn } = useStackLogin();
  return (
    <PressableOpacity onPress={() => goSignIn({ source: 'product_detail' })} alignSelf="flex-start" py="s12" my={-12}>
      <Text fontSize="2xs" color="textBody" textDecoration="underline" m={0}>
        {t('general.signIn')}
      </Text>
    </PressableOpacity>
  );
}

/** A voucher that lowers the price further. Some are for customers only: guests see the price and learn no code. */
export function DoubleDiscount({ code, resultPrice, currencyCode, loginRequired, mobileAppOnly }: Props) {
  const { t } = useTranslation();
  const isSignedIn = useIsUserAuthenticated();
  const isLocked = Boolean(loginRequired) && !isSignedIn;
  const caption = isLocked ? 'general.registeredUserPrice' : mobileAppOnly && 'general.priceOnlyForMobileApp';
  return (
    <ABox mx="s16" mt="s20" p="s16" gap="s8" bg="backgroundLight" borderRadius="r8" entering={FadeIn}>
      {caption ? (
        <Text fontSize="2xs" fontWeight="heavy" m={0}>
          {t(caption)}
        </Text>
      ) : null}
      <Row align="center" wrap="wrap" gap="s8">
        <Text fontSize="md" fontWeight="bold" color="status.error" m={0}>
          {formatCurrency(resultPrice, currencyCode)}
        </Text>
        <Text fontSize="sm" m={0}>
          {t('general.withCode')}
        </Text>
        {isLocked ? <HiddenCode /> : <CopyButton code={code ?? ''} />}
      </Row>
      {isLocked ? <SignIn /> : null}
    </ABox>
  );
}
