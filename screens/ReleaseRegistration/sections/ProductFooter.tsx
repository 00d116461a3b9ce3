import { useStackReleases, useTranslation } from 'core-hooks';
import { hasAcceptedTerms, useRegistrationStore } from 'core-stores';
import { Box, Button, Footer, Hcaptcha, type HcaptchaHandle, type LoadedQuery, Row, Skeleton, Text } from 'core-ui';
import { formatCurrency } from 'core-utils';
import { useRef } from 'react';

import type { Carrier } from '../findCarrier';
import { useRegister } from '../useRegister';

interface Props {
  releaseId: string;
  /** The release is on its way. */
  isLoading: boolean;
  status?: string | null;
  amount?: number | null;
  currency?: string | null;
  hasSize: boolean;
  /** Where the release is sent to. Without an answer nobody knows whether an address is missing. */
  countries: LoadedQuery<unknown>;
  /** Missing without an address, and for a country that the release is not sent to. */
  shipping?: Carrier;
  onSuccess?: () => void;
}

/** Without a value, it is on its way. */
const Line = ({ label, value, isBold }: { label: string; value?: string; isBold?: boolean }) => (
  <Row wide align="center" justify="space-between">
    <Text fontSize="xs" m={0}>
      {label}
    </Text>
    {value === undefined ? (
      <Skeleton w="s60" h="s16" />
    ) : (
      <Text fontSize="xs" fontWeight={isBold ? 'bold' : 'regular'} m={0}>
        {value}
      </Text>
    )}
  </Row>
);

/** Sums in one currency are added; others stand beside each other, since nobody knows the bank's rate. */
function writeTotal({ amount, currency, shipping }: Pick<Props, 'amount' | 'currency' | 'shipping'>) {
  const isSame = !shipping?.amount || !shipping.currency || shipping.currency === currency;
  if (isSame) return formatCurrency((amount ?? 0) + (shipping?.amount ?? 0), currency ?? shipping?.currency);
  const sums = [amount ? formatCurrency(amount, currency) : '', formatCurrency(shipping.amount, shipping.currency)];
  return sums.filter(Boolean).join(' + ');
}

export function ProductFooter({ releaseId, isLoading, status, hasSize, countries, onSuccess, ...price }: Props) {
  const { t } = useTranslation();
  const { goSelectSize, goShippingAddress } = useStackReleases();
  const captcha = useRef<HcaptchaHandle>(null);
  const entry = useRegistrationStore(({ registrations }) => registrations.get(releaseId));
  const { answerCaptcha, isRegistering } = useRegister({ releaseId, currency: price.currency, onSuccess });
  const { shipping } = price;
  // What the delivery costs is part of the sum.
  const isShippingUnknown = entry?.shippingAddress !== undefined && countries.data === undefined;

  const getTotal = () => {
    if (isLoading) return undefined;
    if (isShippingUnknown) return countries.error ? '' : undefined;
    return writeTotal(price);
  };

  const getButton = () => {
    // A link leads here, too, and a release can close while somebody is filling in the form.
    if (entry?.isFinished) return { label: t('screens.raffleDetail.registrationFinished'), isDisabled: true };
    if (status === 'CLOSED') return { label: t('general.registrationClosed'), isDisabled: true };
    if (!hasSize) return { label: t('general.selectSize'), press: () => goSelectSize(releaseId, true) };
    if (isShippingUnknown) {
      return {
        label: t('general.tryAgain').trim(),
        press: () => void countries.refetch(),
        isBusy: countries.isFetching,
      };
    }
    if (!shipping) {
      return { label: t('screens.releaseRegistration.addShippingAddress'), press: () => goShippingAddress(releaseId) };
    }
    if (status === 'COMING') return { label: t('general.registrationComing'), isDisabled: true };
    return {
      label: t('screens.releaseRegistration.continuePayment'),
      press: () => captcha.current?.open(),
      isDisabled: !hasAcceptedTerms(entry) || status !== 'OPEN',
    };
  };
  const { label, press, isDisabled, isBusy } = getButton();

  return (
    <Footer size="large">
      <Box px="s16" pt="s12" gap="s8">
        <Box minH="s24">
          {shipping?.name && (
            <Line
              label={`${t('screens.releaseRegistration.shippingBy')} ${shipping.name}`}
              value={`${shipping.amount ?? ''} ${shipping.currency ?? ''}`}
            />
          )}
        </Box>
        <Line label={t('general.totalPrice')} value={getTotal()} isBold />
        <Button onPress={press} isDisabled={isDisabled} isLoading={isRegistering || isBusy}>
          {label}
        </Button>
      </Box>
      <Hcaptcha ref={captcha} onMessage={answerCaptcha} />
    </Footer>
  );
}
