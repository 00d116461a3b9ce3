import { Row, Text } from 'core-ui';
import { formatCurrency } from 'core-utils';

interface Props {
  price: number;
  currency: string;
  hasSale: boolean;
  retailPriceAmount?: number | null;
  retailPriceCurrency?: string | null;
}

export const ProductPrice = ({ price, currency, hasSale, retailPriceAmount, retailPriceCurrency }: Props) => (
  <Row gap="s8" align="flex-end">
    <Text fontSize="md" fontWeight="heavy" color={hasSale ? 'status.error' : 'textPrimary'} m={0}>
      {formatCurrency(price, currency)}
    </Text>
    {hasSale && retailPriceAmount && retailPriceCurrency ? (
      <Text fontSize="2xs" color="textBody" textDecoration="line-through" m={0}>
        {formatCurrency(retailPriceAmount, retailPriceCurrency)}
      </Text>
    ) : null}
  </Row>
);
