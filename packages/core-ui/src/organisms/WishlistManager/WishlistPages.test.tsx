import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { gqlClient, queryClient } from 'core-api';

import { renderScreen } from '../../../../../sample-shop/renderScreen';
import { BottomSheetModal } from '../../atoms/BottomSheet';
import { WishlistPages } from './WishlistPages';

const close = jest.fn();

/** Gives the way to end the first change, which the shop keeps waiting. */
function open(mode: 'default' | 'create') {
  let end = (_answer: Promise<unknown>) => {};
  const answer = new Promise<unknown>((resolve) => {
    end = resolve;
  });
  const customer = { viewer: { customerLists: [{ id: '1', name: 'Birthday', productIds: [] }] } };
  const request = jest
    .spyOn(gqlClient, 'request')
    .mockImplementation((async (operation: unknown) =>
      JSON.stringify(operation).includes('mutation') ? answer : customer) as never);
  queryClient.clear();
  renderScreen(() => (
    <BottomSheetModal isOpen snapPoints={['50%']}>
      <WishlistPages mode={mode} productId="7" close={close} />
    </BottomSheetModal>
  ));
  const isAsked = () => waitFor(() => expect(JSON.stringify(request.mock.calls)).toContain('mutation'));
  return { end, isAsked };
}

it('a refusal that comes late leaves a name alone that is typed meanwhile', async () => {
  const { end, isAsked } = open('default');
  fireEvent.press(await screen.findByRole('checkbox', { name: 'Birthday' }));
  await isAsked();
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  fireEvent.press(await screen.findByRole('button', { name: 'Add' }));
  fireEvent.changeText(screen.getByLabelText('Wishlist name'), 'Winter');
  await act(async () => end(Promise.reject(new Error('Refused'))));
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  expect(screen.getByDisplayValue('Winter')).toBeOnTheScreen();
});

it('a list that is there late does not close the next sheet', async () => {
  const { end, isAsked } = open('create');
  fireEvent.changeText(await screen.findByLabelText('Wishlist name'), 'Summer');
  fireEvent.press(screen.getByRole('button', { name: 'Create' }));
  await isAsked();
  screen.unmount();
  await act(async () => end(Promise.resolve({ CustomerListOps: { create: { customerList: { id: '2' } } } })));
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  expect(close).not.toHaveBeenCalled();
});
