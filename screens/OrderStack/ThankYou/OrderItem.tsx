import { CartCard, type CartCardProduct } from 'core-ui';

export const OrderItem = ({ product }: { product: CartCardProduct }) => (
  <CartCard
    product={product}
    image={<CartCard.Image />}
    info={<CartCard.Info showCount />}
    price={<CartCard.Price />}
  />
);
