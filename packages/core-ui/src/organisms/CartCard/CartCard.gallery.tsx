import { Box } from '../../atoms/Box';
import { CartCard } from './CartCard';

const product = {
  id: '1',
  image: '/img/product/101011/side.svg',
  name: 'Court Classic Low',
  category: 'Shoes',
  attributes: [
    { name: 'size', value: '42' },
    { name: 'colour', value: 'White' },
  ],
  count: 2,
  amount: 80,
  currency: 'EUR',
  saleAmount: 100,
  saleCurrency: 'EUR',
  salePercentage: 20,
  variantId: '9',
};
const press = () => undefined;

export default () => (
  <Box mx={-16}>
    <CartCard
      product={{ ...product, notes: [{ content: 'Only one left at this price' }] }}
      image={<CartCard.Image />}
      info={<CartCard.Info />}
      price={<CartCard.Price />}
      counter={<CartCard.Counter onPressDecrease={press} onPressIncrease={press} />}
      action={<CartCard.Action onPress={press} />}
      notes={<CartCard.Notes />}
      onPress={press}
    />
    <CartCard
      product={{ ...product, image: null, salePercentage: 0 }}
      image={<CartCard.Image />}
      info={<CartCard.Info showCount />}
      price={<CartCard.Price />}
    />
  </Box>
);
