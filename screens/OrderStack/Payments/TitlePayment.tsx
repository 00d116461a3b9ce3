import { useTranslation } from 'core-hooks';
import { spacing } from 'core-theme';
import { Box, GlyphIcon, Row, Skeleton, Text } from 'core-ui';
import { formatCurrency } from 'core-utils';

const Section = ({ label, value }: { label: string; value: string }) => (
  <Text fontSize="md">
    <Text fontSize="md" fontWeight="heavy">
      {`${label}: `}
    </Text>
    {value}
  </Text>
);

interface Props {
  orderId?: string;
  /** In the currency's smallest unit. */
  amount?: number | null;
  currency?: string | null;
  paymentMethod?: string;
}

/** What is about to be paid. */
export function TitlePayment({ orderId, amount, currency, paymentMethod }: Props) {
  const { t } = useTranslation();
  return (
    <Box px="s16" gap="s4">
      <Text fontSize="xl" fontWeight="heavy" pb="s8" accessibilityRole="header">
        {t('screen.payments.title')}
      </Text>
      <Section label={t('general.orderID')} value={`#${orderId}`} />
      {paymentMethod ? <Section label={t('general.paymentMethod')} value={paymentMethod} /> : null}
      {amount && currency ? (
        <Section label={t('general.amount')} value={formatCurrency(amount / 100, currency)} />
      ) : null}
      <Row align="center" gap="s8" pt="s12">
        <GlyphIcon name="locked" size={spacing.s20} color="primary.base" />
        <Text fontSize="xs" color="textBody" flexShrink={1}>
          {t('screen.payments.subtitle')}
        </Text>
      </Row>
    </Box>
  );
}

export const TitlePaymentSkeleton = () => (
  <Box flex={1}>
    <Box flex={1} justify="flex-end" px="s16" gap="s12">
      <Skeleton w="80%" h="s28" />
      <Skeleton w="50%" h="s18" />
      <Skeleton w="70%" h="s18" />
      <Skeleton w="40%" h="s18" />
      <Skeleton wide h="s36" />
    </Box>
    <Box flex={1} />
  </Box>
);
