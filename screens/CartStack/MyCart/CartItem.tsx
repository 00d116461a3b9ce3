import { useStackMyCart } from 'core-hooks';
import { CartCard, type CartCardProduct } from 'core-ui';

import { useChangeQuantity } from './useChangeQuantity';

/** A line whose quantity can be changed. A press opens the product. */
export function CartItem(product: CartCardProduct) {
  const { goProductDetail } = useStackMyCart();
  const changeQuantity = useChangeQuantity();
  const changeBy = (step: number) => (variant: string, count: number, customizationSessionId?: number | null) =>
    changeQuantity(count + step, { variant, customizationSessionId });

  return (
    <CartCard
      product={product}
      image={<CartCard.Image />}
      info={<CartCard.Info />}
      price={<CartCard.Price />}
      notes={<CartCard.Notes />}
      counter={<CartCard.Counter onPressDecrease={changeBy(-1)} onPressIncrease={changeBy(1)} />}
      action={
        <CartCard.Action
          onPress={(variant, customizationSessionId) => changeQuantity(0, { variant, customizationSessionId })}
        />
      }
      onPress={(id, image) => goProductDetail(id, 'Cart', image)}
    />
  );
}
