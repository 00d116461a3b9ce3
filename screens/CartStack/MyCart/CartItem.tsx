import { useStackMyCart } from 'core-hooks';
import { CartCard, type CartCardProduct } from 'core-ui';

import { readAskedQuantity, useChangeQuantity } from './useChangeQuantity';

/** A line whose quantity can be changed. A press opens the product. */
export function CartItem(product: CartCardProduct) {
  const { goProductDetail } = useStackMyCart();
  const changeQuantity = useChangeQuantity();
  const changeBy = (step: number) => (variant: string, shown: number, customizationSessionId?: number | null) => {
    const line = { variant, customizationSessionId };
    const count = readAskedQuantity(line) ?? shown;
    // Only the bin takes a line away, and what it has taken stays away.
    if (count > 0 && count + step > 0) changeQuantity(count + step, line);
  };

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
