import { formatCurrency } from 'core-utils';

import { Box } from '../Box';
import { Row } from '../Row';
import { Text } from '../Text';

type Amount = number | null;
type Currency = string | null;

interface Props {
  price?: Amount;
  currency?: Currency;
  hasSale?: boolean | null;
  /** The price before the reduction stands under the new one. */
  oppositePrice?: boolean;
  retailPriceAmount?: Amount;
  retailPriceCurrency?: Currency;
  doubleDiscountPriceAmount?: Amount;
  doubleDiscountPriceCurrency?: Currency;
}

interface SaleProps extends Pick<Props, 'retailPriceAmount' | 'retailPriceCurrency'> {
  amount?: Amount;
  currency?: Currency;
}

const SalePrice = ({ amount, currency, retailPriceAmount, retailPriceCurrency }: SaleProps) => (
  <>
    <Row>
      <Text fontSize="2xs" fontWeight="heavy" color="status.error">
        {formatCurrency(amount, currency)}
      </Text>
    </Row>
    <Box w="s6" h="s0" />
    <Row>
      <Text fontSize="3xs" color="textBody" textDecoration="line-through" lineHeight="s16" mb={0.5}>
        {formatCurrency(retailPriceAmount, retailPriceCurrency)}
      </Text>
    </Row>
  </>
);

export function ProductPrice({
  price,
  currency,
  hasSale,
  oppositePrice = false,
  doubleDiscountPriceAmount,
  doubleDiscountPriceCurrency,
  ...retail
}: Props) {
  if (doubleDiscountPriceAmount && doubleDiscountPriceCurrency) {
    return (
      <Row align="flex-end" wrap="wrap">
        <SalePrice amount={doubleDiscountPriceAmount} currency={doubleDiscountPriceCurrency} {...retail} />
      </Row>
    );
  }
  if (!hasSale) {
    return (
      <Row>
        <Text fontSize="2xs" fontWeight="heavy">
          {formatCurrency(price, currency)}
        </Text>
      </Row>
    );
  }
  const prices = <SalePrice amount={price} currency={currency} {...retail} />;
  if (oppositePrice) return <Box align="flex-end">{prices}</Box>;
  return (
    <Row align="flex-end" wrap="wrap">
      {prices}
    </Row>
  );
}
