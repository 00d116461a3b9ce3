import { render, screen } from '@testing-library/react-native';
import { formatCurrency } from 'core-utils';
import 'locales';

import { ProductPrice } from './ProductPrice';

const retail = { price: 80, currency: 'EUR', retailPriceAmount: 100, retailPriceCurrency: 'EUR' };
const shown = () => screen.getAllByText(/\d/).map((text) => text.props.children);

it.each([
  ['the price alone without a sale', {}, [80]],
  ['the reduced price before the full one', { hasSale: true }, [80, 100]],
  [
    'the twice reduced price, sale or not',
    { doubleDiscountPriceAmount: 60, doubleDiscountPriceCurrency: 'EUR' },
    [60, 100],
  ],
  ['no second reduction to zero', { doubleDiscountPriceAmount: 0, doubleDiscountPriceCurrency: 'EUR' }, [80]],
  ['no second reduction without a currency', { hasSale: true, doubleDiscountPriceAmount: 60 }, [80, 100]],
])('shows %s', (_, props, amounts) => {
  render(<ProductPrice {...retail} {...props} />);
  expect(shown()).toEqual(amounts.map((amount) => formatCurrency(amount, 'EUR')));
});

it('is read out as a discount', () => {
  render(<ProductPrice {...retail} hasSale />);
  expect(screen.getByLabelText('Discount, €80, €100')).toBeTruthy();
});
