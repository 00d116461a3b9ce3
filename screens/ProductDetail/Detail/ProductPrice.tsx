import { useTranslation } from 'core-hooks';
import { Row, Text } from 'core-ui';
import { formatCurrency } from 'core-utils';

interface Props {
  price: number;
  currency: string;
  hasSale: boolean;
  retailPriceAmount?: number | null;
  retailPriceCurrency?: string | null;
}

export function ProductPrice({ price, currency, hasSale, retailPriceAmount, retailPriceCurrency }: Props) {
  const { t } = useTranslation();
  const now = formatCurrency(price, currency);
  if (!hasSale) {
    return (
      <Text fontSize="md" fontWeight="heavy" m={0}>
        {now}
      </Text>
    );
  }
  const before = retailPriceAmount && retailPriceCurrency ? formatCurrency(retailPriceAmount, retailPriceCurrency) : '';
  return (
    // Read out, the two prices alone would be a riddle.
    <Row gap="s8" align="flex-end" accessible role="group" aria-label={`${t('general.sale')} ${now}, ${before}`}>
      <Text fontSize="md" fontWeight="heavy" color="status.error" m={0}>
        {now}
      </Text>
      {before ? (
        <Text fontSize="2xs" color="textBody" textDecoration="line-through" m={0}>
          {before}
        </Text>
      ) : null}
    </Row>
  );
}
