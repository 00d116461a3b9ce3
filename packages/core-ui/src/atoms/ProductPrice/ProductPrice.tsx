import { formatCurrency } from 'core-utils';

import { Box } from '../Box';
import { Row } from '../Row';
import { Text } from '../Text';
import { useSaleLabel } from './useSaleLabel';

type Amount = number | null;
type Currency = string | null;

interface Props {
  price?: Amount;
  currency?: Currency;
  hasSale?: boolean | null;
  /** The full price stands under the reduced one. */
  oppositePrice?: boolean;
  retailPriceAmount?: Amount;
  retailPriceCurrency?: Currency;
  doubleDiscountPriceAmount?: Amount;
  doubleDiscountPriceCurrency?: Currency;
}

/** A reduced price comes before the full one. */
export function ProductPrice({
  price,
  currency,
  hasSale,
  oppositePrice = false,
  retailPriceAmount,
  retailPriceCurrency,
  doubleDiscountPriceAmount,
  doubleDiscountPriceCurrency,
}: Props) {
  const labelSale = useSaleLabel();
  const isTwiceReduced = Boolean(doubleDiscountPriceAmount && doubleDiscountPriceCurrency);
  const shown = isTwiceReduced
    ? formatCurrency(doubleDiscountPriceAmount, doubleDiscountPriceCurrency)
    : formatCurrency(price, currency);

  if (!isTwiceReduced && !hasSale) {
    return (
      <Row>
        <Text fontSize="2xs" fontWeight="heavy">
          {shown}
        </Text>
      </Row>
    );
  }
  const retailPrice = formatCurrency(retailPriceAmount, retailPriceCurrency);
  const Frame = oppositePrice && !isTwiceReduced ? Box : Row;
  return (
    <Frame
      align={isTwiceReduced ? 'center' : 'flex-end'}
      gap={isTwiceReduced ? 's6' : 's0'}
      wrap="wrap"
      accessibilityLabel={labelSale(shown, retailPrice)}
    >
      <Row>
        <Text fontSize="2xs" fontWeight="heavy" color="status.error">
          {shown}
        </Text>
      </Row>
      <Box w="s6" h="s0" />
      <Row>
        <Text fontSize="3xs" color="textBody" textDecoration="line-through" lineHeight="s16" mb={0.5}>
          {retailPrice}
        </Text>
      </Row>
    </Frame>
  );
}
