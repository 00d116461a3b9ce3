/*
 * Shows the product that the modal asks about, with its picture, name, main category, size and
 * price. The fields are read with optional chaining, so without a product the frame and the size
 * label still appear. Price gets the product's price data and decides by itself whether there is
 * anything to draw.
 */
import type { ProductDataFragment } from 'core-api';
import { useTranslation } from 'core-hooks';
import { concatOptionStrings, formatCurrency, pickImageByPixelRatio } from 'core-utils';

import { Box } from '../../atoms/Box';
import { Image } from '../../atoms/Image';
import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';

function Price({ price }: Pick<ProductDataFragment, 'price'>) {
  // The empty object keeps the destructuring from throwing when there is no price; both fields are
  // then undefined.
  const { amount, currency } = price?.price ?? {};
  const { percentage, discountWithoutTax: discount } = price?.sale ?? {};
  // An amount of 0 counts as no price, and so does one without a currency.
  if (!amount || !currency) return null;
  // This alone sets the sale colour. A sale whose discount is unknown keeps the colour but gets no
  // second amount.
  const hasSale = (percentage ?? 0) > 0;
  return (
    <Box>
      <Text fontSize="2xs" fontWeight="heavy" color={hasSale ? 'status.error' : 'textPrimary'} m={0}>
        {formatCurrency(amount, currency)}
      </Text>
      {hasSale && discount?.amount && discount.currency ? (
        <Text fontSize="2xs" color="textBody" textDecoration="line-through" m={0}>
          {formatCurrency(amount + discount.amount, discount.currency)}
        </Text>
      ) : null}
    </Box>
  );
}

interface Props {
  product?: ProductDataFragment | null;
  size?: string;
}

export function ExternalWarehouseModalProduct({ product, size }: Props) {
  const { t } = useTranslation();
  // Only the first picture is used. Without one the square stays empty and the text keeps its
  // place.
  const image = pickImageByPixelRatio(product?.images?.all?.[0]);
  return (
    <Row wide pt="s32" pb="s12">
      <Box w="s80" h="s80" bg="backgroundLight">
        {image ? <Image source={image} width="s80" height="s80" contentFit="contain" /> : null}
      </Box>
      <Box flex={1} px="s12" gap="s4">
        <Text fontSize="2xs" fontWeight="heavy" numberOfLines={3} m={0}>
          {concatOptionStrings(product?.name, product?.mainCategory?.name)}
        </Text>
        <Text fontSize="3xs" fontWeight="medium" textTransform="uppercase" numberOfLines={3} m={0}>
          {t('general.size')} {size}
        </Text>
        <Price price={product?.price} />
      </Box>
    </Row>
  );
}
