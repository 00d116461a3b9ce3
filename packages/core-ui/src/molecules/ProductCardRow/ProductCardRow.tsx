/*
 * Draws a product as picture, name and price in one pressable row. The row keeps the name,
 * category, picture and press for itself and hands the remaining props to Price, which chooses the
 * amount to show, formats it and adds the struck-through retail price in a sale. A sale also gets
 * a spoken label made from both prices.
 */
import { concatOptionStrings, formatCurrency } from 'core-utils';

import { Box } from '../../atoms/Box';
import { Image } from '../../atoms/Image';
import { PressableColor } from '../../atoms/PressableColor';
import { useSaleLabel } from '../../atoms/ProductPrice/useSaleLabel';
import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';

interface PriceProps {
  amount?: number | null;
  currency?: string | null;
  salePercentage?: number | null;
  /** The price before the sale. */
  retailPriceAmount?: number | null;
  retailPriceCurrency?: string | null;
  doubleDiscountPriceAmount?: number | null;
  doubleDiscountPriceCurrency?: string | null;
}

interface Props extends PriceProps {
  name?: string | null;
  category?: string | null;
  image?: string | null;
  onPress?: () => void;
}

function Price({
  amount,
  currency,
  salePercentage,
  retailPriceAmount,
  retailPriceCurrency,
  doubleDiscountPriceAmount,
  doubleDiscountPriceCurrency,
}: PriceProps) {
  // A hook, so it has to run before the early return below: React needs the same hooks on each
  // render, even when the price arrives later.
  const labelSale = useSaleLabel();
  // The base amount decides whether there is a price at all. Zero counts as none, even if a second
  // reduction is given.
  if (!amount || !currency) return null;
  const hasSale = Number(salePercentage) > 0;
  // Needs both an amount other than 0 and a currency; otherwise the base price is shown.
  const isTwiceReduced = doubleDiscountPriceAmount && doubleDiscountPriceCurrency;
  const price = isTwiceReduced
    ? formatCurrency(doubleDiscountPriceAmount, doubleDiscountPriceCurrency)
    : formatCurrency(amount, currency);
  // With an amount of 80, a percentage of 20 and a retail price of 100, the row shows 80 and 100.
  // A second reduction to 60 without a percentage shows 60 alone, in the normal colour.
  const retailPrice =
    hasSale && retailPriceAmount && retailPriceCurrency ? formatCurrency(retailPriceAmount, retailPriceCurrency) : '';
  return (
    <Box accessibilityLabel={hasSale ? labelSale(price, retailPrice) : undefined}>
      <Text fontWeight="heavy" color={hasSale ? 'status.error' : 'textPrimary'} m={0}>
        {price}
      </Text>
      {retailPrice ? (
        <Text fontSize="2xs" color="textBody" textDecoration="line-through" m={0}>
          {retailPrice}
        </Text>
      ) : null}
    </Box>
  );
}

/** A product in a list of few, such as an outfit's or a wishlist's. */
export const ProductCardRow = ({ name, category, image, onPress, ...price }: Props) => (
  <PressableColor onPress={onPress}>
    <Row py="s30" gap="s16" align="center">
      <Box w="s80" h="s80" bg="backgroundLight">
        {image ? <Image source={image} recyclingKey={image} width="s80" height="100%" /> : null}
      </Box>
      <Box flex={1} gap="s4">
        {name ? (
          <Text fontWeight="medium" numberOfLines={2} m={0}>
            {concatOptionStrings(name, category)}
          </Text>
        ) : null}
        <Price {...price} />
      </Box>
    </Row>
  </PressableColor>
);
