import { useTranslation } from 'core-hooks';
import { Row, Text } from 'core-ui';
import { formatCurrency } from 'core-utils';

interface Props {
  amount?: number | null;
  currency?: string | null;
  /** A change is on its way to the shop: the sum is about to change, too. */
  isChanging?: boolean;
}

export function TotalPrice({ amount, currency, isChanging = false }: Props) {
  const { t } = useTranslation();
  return (
    <Row align="center" justify="space-between">
      <Text fontSize="2xs" m={0}>
        {`${t('general.totalPrice')} (${t('general.includeVat')})`}
      </Text>
      {typeof amount === 'number' && currency ? (
        <Text fontSize="sm" fontWeight="heavy" m={0} style={{ opacity: isChanging ? 0.4 : 1 }}>
          {formatCurrency(amount, currency)}
        </Text>
      ) : null}
    </Row>
  );
}
