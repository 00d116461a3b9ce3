import { act, render } from '@testing-library/react-native';
import { ProductActionType, productStore } from 'core-stores';
import { Freeze } from 'react-freeze';

import { useOwnChoices } from './useOwnChoices';

function Product({ id }: { id: string }) {
  useOwnChoices({ stack: 'Home', productId: id });
  return null;
}

/** Phones freeze what another screen covers. */
const show = (id: string, isCovered = false) => (
  <Freeze freeze={isCovered}>
    <Product id={id} />
  </Freeze>
);

it('the chosen size outlives a look at another tab, but not a link to another product', () => {
  const { dispatch } = productStore.getState().Home;
  const getSize = () => productStore.getState().Home.selectedSizeId;
  const { rerender } = render(show('1'));
  act(() => dispatch({ type: ProductActionType.SELECT_SIZE, id: 'variant-1', name: '42' }));
  rerender(show('1', true));
  rerender(show('1'));
  expect(getSize()).toBe('variant-1');

  rerender(show('2'));
  expect(getSize()).toBeNull();
});
