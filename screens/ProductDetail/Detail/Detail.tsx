import type { ProductDetailDataFragment } from 'core-api';
import { Box, InfoPanelError, Later, Row, Text, testID } from 'core-ui';
import { concatOptionStrings } from 'core-utils';

import { ProductPrice } from './ProductPrice';
import { ProductSkeleton } from './ProductSkeleton';
import { ProductWishlist } from './ProductWishlist';

interface Props extends Pick<ProductDetailDataFragment, 'product' | 'attributes'> {
  error: unknown;
  refetch: () => Promise<void>;
  scrollTop: () => void;
  isLoading: boolean;
}

/** What the product is and what it costs. */
export function Detail({ product, attributes, error, refetch, scrollTop, isLoading }: Props) {
  if (error) {
    const retry = async () => {
      scrollTop();
      await refetch();
    };
    return <InfoPanelError error={error} onPress={retry} hideLogo />;
  }
  if (isLoading) return <ProductSkeleton />;
  if (!product) return <InfoPanelError type="not-found" hideLogo />;

  const { id, name, mainCategory } = product;
  const { price, retailPrice, sale } = product.price ?? {};
  const color = attributes?.color?.title;
  return (
    <Box px="s16" pt="s20" gap="s8">
      <Row wide justify="space-between" gap="s16">
        <Box flex={1} gap="s4">
          {name ? (
            <Text
              fontSize="md"
              fontWeight="heavy"
              accessibilityRole="header"
              selectable
              m={0}
              testID={testID.productDetail.name}
            >
              {concatOptionStrings(name, mainCategory?.shortName)}
            </Text>
          ) : null}
          {color ? (
            <Text fontSize="sm" m={0}>
              {color}
            </Text>
          ) : null}
        </Box>
        {id ? (
          <Box w="s48" h="s48">
            <Later>
              <ProductWishlist productId={id} name={name} />
            </Later>
          </Box>
        ) : null}
      </Row>
      {price?.amount && price.currency ? (
        <ProductPrice
          price={price.amount}
          currency={price.currency}
          hasSale={(sale?.percentage ?? 0) > 0}
          retailPriceAmount={retailPrice?.amount}
          retailPriceCurrency={retailPrice?.currency}
        />
      ) : null}
    </Box>
  );
}
