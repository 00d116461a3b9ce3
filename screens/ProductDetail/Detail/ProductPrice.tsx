import { Row, Text, useSaleLabel } from 'core-ui';
import { formatCurrency } from 'core-utils';

interface Props {
  price: number;
  currency: string;
  hasSale: boolean;
  retailPriceAmount?: number | null;
  retailPriceCurrency?: string | null;
}

export function ProductPrice({ price, currency, hasSale, retailPriceAmount, retailPriceCurrency }: Props) {
  const labelSale = useSaleLabel();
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
    <Row gap="s8" align="flex-end" accessible accessibilityLabel={labelSale(now, before)}>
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
