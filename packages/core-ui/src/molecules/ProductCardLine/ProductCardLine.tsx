/*
 * Lays out one suggestion as a row, with the picture first, title and subtitle in the middle, the
 * price at the end and a divider below. Products, categories and brands share this line, so its
 * parts are optional and the row adapts to what it gets. The price has its own component, which
 * shows it only when it is complete.
 */
import { Device, radii } from 'core-theme';
import { concatOptionStrings, isNonNullable } from 'core-utils';

import { Box } from '../../atoms/Box';
import { Divider } from '../../atoms/Divider';
import { Image } from '../../atoms/Image';
import { PressableColor } from '../../atoms/PressableColor';
import { ProductPrice } from '../../atoms/ProductPrice';
import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';
import { testID } from '../../testID';

interface Props {
  title?: string | null;
  category?: string | null;
  subtitle?: string | null;
  image?: string | null;
  price?: number | null;
  currency?: string | null;
  salePercentage?: number | null;
  retailPriceAmount?: number | null;
  retailPriceCurrency?: string | null;
  /** The line's place among the suggestions. */
  index: number;
  onPress?: () => void;
}

type PriceProps = Pick<Props, 'price' | 'currency' | 'salePercentage' | 'retailPriceAmount' | 'retailPriceCurrency'>;

/** Categories and brands are suggested too, and have no price. */
function Price({ salePercentage, ...price }: PriceProps) {
  // Tests for null and undefined, not for falsy values: a price of 80 with a percentage and retail
  // price of 0 is shown, while 80 without a percentage isn't. Object.values notices a missing
  // field only because ProductCardLine passes each one by name, even when undefined. Leaving one
  // out there would let half a price through.
  const isComplete = [...Object.values(price), salePercentage].every(isNonNullable);
  return isComplete ? <ProductPrice {...price} hasSale={Number(salePercentage) > 0} oppositePrice /> : null;
}

/** One line of the search suggestions. */
export function ProductCardLine({
  title,
  category,
  subtitle,
  image,
  price,
  currency,
  salePercentage,
  retailPriceAmount,
  retailPriceCurrency,
  index,
  onPress,
}: Props) {
  // The index tells the lines apart in tests. The id goes on the pressable on iOS but on the
  // picture on Android, so an Android line without a picture has none.
  const id = testID.home.searchCard(index);
  // The picture's height of s48 sets the height of the row. A line without one gets vertical
  // padding of s10 around its text instead.
  return (
    <PressableColor onPress={onPress} testID={Device.selectOnlyIOS(id)}>
      <Row py="s8" gap="s12">
        {image ? (
          <Image
            source={image}
            recyclingKey={image}
            width="s48"
            height="s48"
            borderRadius={radii.r8}
            testID={Device.selectOnlyAndroid(id)}
          />
        ) : null}
        <Box flex={1} justify="center" py={image ? 's0' : 's10'}>
          {title ? (
            <Text fontSize="2xs" fontWeight="medium" m={0}>
              {concatOptionStrings(title, category)}
            </Text>
          ) : null}
          {subtitle ? (
            <Text fontSize="2xs" color="textBody" m={0} mt="s4">
              {subtitle}
            </Text>
          ) : null}
        </Box>
        <Box justify="center">
          <Price
            price={price}
            currency={currency}
            salePercentage={salePercentage}
            retailPriceAmount={retailPriceAmount}
            retailPriceCurrency={retailPriceCurrency}
          />
        </Box>
      </Row>
      <Divider />
    </PressableColor>
  );
}
