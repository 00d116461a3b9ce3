/*
 * Checks which prices the card, the suggestion line and the row show, then that heart and card
 * take separate presses and that the counter stops at one. The price tables compare the texts that
 * hold a digit, in the order drawn, with formatted euro amounts, so a price too many fails just as
 * a missing one does.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { formatCurrency } from 'core-utils';

import { PressableOpacity } from '../../atoms/PressableOpacity';
import { ProductCardLine } from '../ProductCardLine';
import { ProductCardRow } from '../ProductCardRow';
import { ProductCounter } from '../ProductCounter';
import { ProductCard } from './ProductCard';

/**
 * Prices are found by their digits, so the titles in the tables must have none. The queryAll form
 * gives an empty list where getAll would throw, which the cases without a price need.
 */
const prices = () => screen.queryAllByText(/\d/).map((text) => text.props.children);
/**
 * Formats with the same function as the components, so that the tests don't depend on how a locale
 * writes an amount.
 */
const euros = (amounts: number[]) => amounts.map((amount) => formatCurrency(amount, 'EUR'));

const twice = { doubleDiscountPriceAmount: 60, doubleDiscountPriceCurrency: 'EUR' };
const retail = { retailPriceAmount: 100, retailPriceCurrency: 'EUR' };

it.each([
  ['the price alone', {}, [80]],
  ['the price before the sale too', { salePercentage: 20 }, [80, 100]],
  ['the second reduction, sale or not', { salePercentage: 0, ...twice }, [60, 100]],
])('a card shows %s', (_, props, amounts) => {
  // The case's props come last, over a retail price that is there in each case. In the third, 60
  // takes the place of 80, and 100 stays as the second price although the percentage is 0.
  render(<ProductCard hideWishlist price={80} currency="EUR" {...retail} {...props} />);
  expect(prices()).toEqual(euros(amounts));
});

// A suggestion needs all five price fields, but zero counts as given. The second case lacks three
// of them and shows nothing; the third has a percentage and a retail price of 0 and still shows
// 80.
it.each([
  ['nothing for a category', {}, []],
  ['nothing for half a price', { price: 80, currency: 'EUR' }, []],
  [
    'a release’s price',
    { price: 80, currency: 'EUR', salePercentage: 0, retailPriceAmount: 0, retailPriceCurrency: 'EUR' },
    [80],
  ],
  ['both prices of a sale', { price: 80, currency: 'EUR', salePercentage: 20, ...retail }, [80, 100]],
])('a suggestion shows %s', (_, props, amounts) => {
  render(<ProductCardLine index={0} title="Halden" {...props} />);
  expect(prices()).toEqual(euros(amounts));
});

// Unlike the card, the row shows the retail price only in a sale, so the second case gives 60
// alone. An amount of 0 hides the price even when there is a second reduction.
it.each([
  ['the price before the sale', { amount: 80, salePercentage: 20, ...retail }, [80, 100]],
  ['no second price without a sale', { amount: 80, ...retail, ...twice }, [60]],
  ['no second price that is unknown', { amount: 80, salePercentage: 20 }, [80]],
  ['no price of zero', { amount: 0, ...twice }, []],
])('a row shows %s', (_, props, amounts) => {
  render(<ProductCardRow name="Halden" currency="EUR" {...props} />);
  expect(prices()).toEqual(euros(amounts));
});

it('keeps presses on the heart from the card', () => {
  const open = jest.fn();
  const save = jest.fn();
  render(
    <ProductCard
      id="7"
      title="Halden"
      onPress={open}
      renderWishlistButton={({ id }) => <PressableOpacity accessibilityLabel="Save" onPress={() => save(id)} />}
    />,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  // The id also proves that the card hands its own product to the render function.
  expect(save).toHaveBeenCalledWith('7');
  expect(open).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Halden'));
  expect(open).toHaveBeenCalledTimes(1);
});

it('counts down to one', () => {
  const press = jest.fn();
  const { rerender } = render(<ProductCounter count={1} onPressDecrease={press} onPressIncrease={press} />);
  // At 1 the handle is disabled, so the press must not reach the handler.
  fireEvent.press(screen.getByTestId('remove-product-ID'));
  expect(press).not.toHaveBeenCalled();
  rerender(<ProductCounter count={5} onPressDecrease={press} onPressIncrease={press} />);
  fireEvent.press(screen.getByRole('button', { name: 'Amount −1' }));
  fireEvent.press(screen.getByRole('button', { name: 'Amount +1' }));
  // One mock serves both handles, so two equal calls are expected. A 4 or a 6 would mean that the
  // counter had done the sum itself.
  expect(press.mock.calls).toEqual([[5], [5]]);
});
