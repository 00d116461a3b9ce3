import { FlashList, type FlashListRef } from '@shopify/flash-list';
import type { CartProductDataFragment, GiftDataFragment } from 'core-api';
import { useNavigationFooterHeight } from 'core-hooks';
import { spacing } from 'core-theme';
import { type ComponentProps, useEffect, useRef } from 'react';

import { Box } from '../../atoms/Box';
import { Divider } from '../../atoms/Divider';
import { AdditionalServices } from '../AdditionalServices';
import {
  CART_CARD_HEIGHT,
  CartCard,
  type CartCardProduct,
  createCartCardProduct,
  createCartLineKey,
} from '../CartCard';
import { CartWarnings } from '../CartWarnings';
import { DeliveryAndPaymentInfo } from '../DeliveryAndPaymentInfo';
import { Gifts } from '../Gifts';

type Warnings = ComponentProps<typeof CartWarnings>['warnings'];

const ProductListItem = (product: CartCardProduct) => (
  <CartCard
    product={product}
    image={<CartCard.Image />}
    info={<CartCard.Info showCount />}
    price={<CartCard.Price />}
    notes={<CartCard.Notes />}
  />
);

const ProductListWarnings = ({ warnings, hideDivider = false }: { warnings: Warnings; hideDivider?: boolean }) =>
  warnings.length === 0 ? null : (
    <Box wide bg="background">
      <CartWarnings warnings={warnings} />
      {!hideDivider && <Divider />}
    </Box>
  );

interface Props extends ComponentProps<typeof DeliveryAndPaymentInfo> {
  data: CartProductDataFragment[];
  warnings: Warnings;
  gifts: GiftDataFragment[];
}

export function ProductList({ data, warnings, gifts, ...selections }: Props) {
  const { size } = useNavigationFooterHeight('medium');
  const list = useRef<FlashListRef<CartProductDataFragment>>(null);
  const warningText = warnings.map(({ message }) => message).join();

  // A warning keeps the order back. Whoever has just ticked a service further down would not see why.
  useEffect(() => {
    if (warningText) list.current?.scrollToOffset({ offset: 0, animated: true });
  }, [warningText]);

  return (
    <Box flex={1} minH={CART_CARD_HEIGHT + spacing.s1}>
      <FlashList
        ref={list}
        data={data}
        keyExtractor={createCartLineKey}
        renderItem={({ item }) => <ProductListItem {...createCartCardProduct(item)} />}
        scrollEnabled={data.length > 0}
        alwaysBounceVertical={false}
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={<ProductListWarnings warnings={warnings} hideDivider />}
        ListFooterComponent={
          <Box bg="surface.light">
            <Gifts gifts={gifts} />
            <AdditionalServices />
            <DeliveryAndPaymentInfo {...selections} />
          </Box>
        }
        contentContainerStyle={{ paddingBottom: size + spacing.s36 }}
      />
    </Box>
  );
}
