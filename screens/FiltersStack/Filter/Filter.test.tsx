import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { gqlClient } from 'core-api';
import { navigationRefGlobal } from 'core-hooks';

import { renderScreen } from '../../../sample-shop/renderScreen';
import { visitShop } from '../../../sample-shop/visitShop';
import { Filter } from './Filter';

visitShop();

const open = () => renderScreen(Filter, { categoryId: '6100', stack: 'Home' }, ['Filter']);

it('a choice that did not reach the shop can be sent again, and shows nothing of the answer before', async () => {
  open();
  const inStock = await screen.findByRole('switch', { name: 'In stock' });
  const request = jest.spyOn(gqlClient, 'request').mockRejectedValue(new Error('Network request failed'));
  fireEvent(inStock, 'valueChange', true);

  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByRole('switch')).toBeNull();

  request.mockRestore();
  fireEvent.press(retry);
  // The chip that takes the choice back comes with the answer.
  await screen.findByRole('button', { name: 'In stock' });
});

it('choices that leave nothing, not even filters, can be taken back', async () => {
  open();
  const { request } = gqlClient;
  const nothing = { products: { listings: { category: { items: [], filters: [], total: 0 } } } };
  const answers = jest.spyOn(gqlClient, 'request').mockResolvedValue(nothing);
  fireEvent(await screen.findByRole('switch', { name: 'On sale' }), 'valueChange', true);
  await screen.findByRole('button', { name: 'Reset all' });
  answers.mockImplementation(request);
  fireEvent.press(screen.getByRole('button', { name: 'Reset all' }));
  expect(await screen.findByRole('switch', { name: 'On sale' })).not.toBeChecked();
});

it('a row that the first chip pushes under the finger isn’t pressed until it can be seen there', async () => {
  open();
  fireEvent(await screen.findByRole('switch', { name: 'In stock' }), 'valueChange', true);
  await screen.findByRole('button', { name: 'In stock' });
  const press = () => {
    fireEvent.press(screen.getByText('Material'));
    return navigationRefGlobal.getCurrentRoute()?.name;
  };
  expect(press()).toBe('Tested');
  await waitFor(() => expect(press()).toBe('Filter'));
});
