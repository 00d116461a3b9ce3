import type { ProductListItemDataFragment } from 'core-api';
import { useStackWishlist, useTranslation, useUserWishlist } from 'core-hooks';
import { Box, Divider, DropdownMenu, ProductCardRow, Text } from 'core-ui';
import { Logger, pickImageByPixelRatio } from 'core-utils';

interface Props {
  product: ProductListItemDataFragment;
  customerListId?: string | null;
}

export function WishlistListDetailListItem({ product, customerListId }: Props) {
  const { t } = useTranslation();
  const { goProductDetail } = useStackWishlist();
  const [, { removeProduct }] = useUserWishlist();
  const { id, name, mainCategory, images, productPrice } = product;
  const image = pickImageByPixelRatio(images?.cover?.[0]);
  const { price, retailPrice, doubleDiscountPrice, sale } = productPrice ?? {};

  const open = () =>
    id
      ? goProductDetail(id, 'WishlistList', image ?? '')
      : Logger.sentry.captureMessage('WishlistListDetailListItem - Id is undefined');

  const remove = () => {
    if (id && customerListId) removeProduct({ id: customerListId, productId: id });
  };

  return (
    <Box bg="surface.light">
      <Box px="s16">
        <ProductCardRow
          name={name}
          category={mainCategory?.shortName || undefined}
          image={image}
          amount={price?.amount}
          currency={price?.currency}
          retailPriceAmount={retailPrice?.amount}
          retailPriceCurrency={retailPrice?.currency}
          doubleDiscountPriceAmount={doubleDiscountPrice?.amount}
          doubleDiscountPriceCurrency={doubleDiscountPrice?.currency}
          salePercentage={sale?.percentage}
          onPress={open}
        />
      </Box>
      <Box absolute right={0} bottom="s16" zIndex="z10">
        <DropdownMenu
          accessibilityLabel={`${t('general.edit')}: ${name ?? ''}`}
          px="s16"
          items={[{ key: 'delete', title: t('general.delete'), icon: 'trash', isDestructive: true, onSelect: remove }]}
        >
          <Text fontSize="2xl" m={0}>
            ...
          </Text>
        </DropdownMenu>
      </Box>
      <Divider />
    </Box>
  );
}
