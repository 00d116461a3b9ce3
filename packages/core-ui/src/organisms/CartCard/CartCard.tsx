import { Device } from 'core-theme';
import type { ReactNode } from 'react';

import { Box } from '../../atoms/Box';
import { Divider } from '../../atoms/Divider';
import { PressableColor } from '../../atoms/PressableColor';
import { Row } from '../../atoms/Row';
import { testID } from '../../testID';
import { CartCardAction } from './CartCardAction';
import { CartCardImage } from './CartCardImage';
import { CartCardInfo } from './CartCardInfo';
import { CartCardNotes } from './CartCardNotes';
import { CartCardPrice } from './CartCardPrice';
import { CartCounter } from './CartCounter';
import { type CartCardProduct, CartCardProvider } from './cartCardState';

/** About how high a card is. Its content sets the real height. */
export const CART_CARD_HEIGHT = 160;

interface Props {
  product?: CartCardProduct;
  image?: ReactNode;
  info?: ReactNode;
  price?: ReactNode;
  counter?: ReactNode;
  action?: ReactNode;
  notes?: ReactNode;
  onPress?: (id: string, image: string) => void;
}

/** One line of a cart or an order. Whoever draws it chooses what it shows and what can be done with it. */
export function CartCard({ product, image, info, price, counter, action, notes, onPress }: Props) {
  const press = () => {
    if (product?.id) onPress?.(product.id, product.image ?? '');
  };
  return (
    <CartCardProvider state={product}>
      <Box bg="surface.light">
        {/* Behind the content, not around it: counter and bin must not open the product, and readers reach them. */}
        <PressableColor
          absolute
          inset={0}
          bg="surface.light"
          onPress={press}
          disabled={!onPress}
          accessibilityLabel={product?.name ?? undefined}
          accessibilityElementsHidden={!onPress}
          importantForAccessibility={onPress ? 'auto' : 'no-hide-descendants'}
          testID={Device.selectOnlyIOS(testID.cart.cartItem(true))}
        />
        <Row p="s16" gap="s16" pointerEvents="box-none">
          <Box pointerEvents="none">{image}</Box>
          <Box flex={1} justify="space-between" pointerEvents="box-none">
            <Row gap="s8" pointerEvents="none">
              <Box flex={1}>{info}</Box>
              {price}
            </Row>
            <Row align="center" justify="space-between" pointerEvents="box-none">
              <Box>{counter}</Box>
              <Box align="flex-end">{action}</Box>
            </Row>
          </Box>
        </Row>
      </Box>
      {notes}
      <Divider />
    </CartCardProvider>
  );
}

CartCard.Image = CartCardImage;
CartCard.Info = CartCardInfo;
CartCard.Price = CartCardPrice;
CartCard.Counter = CartCounter;
CartCard.Action = CartCardAction;
CartCard.Notes = CartCardNotes;
