/*
 * Checks that a double press deletes once, and that the dialog can delete again after it was
 * closed and reopened.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import 'locales';

import { DeleteWishlistModal } from './DeleteWishlistModal';

it('deletes once an opening, however often it is pressed', () => {
  const remove = jest.fn();
  const draw = (isOpen: boolean) => <DeleteWishlistModal isModalOpen={isOpen} onClose={jest.fn()} onSubmit={remove} />;
  const press = () => fireEvent.press(screen.getByRole('button', { name: 'Delete' }));
  render(draw(true));
  press();
  press();
  expect(remove).toHaveBeenCalledTimes(1);

  // The guard is cleared when isModalOpen turns true, so the dialog has to close before it can
  // open anew.
  screen.rerender(draw(false));
  screen.rerender(draw(true));
  press();
  expect(remove).toHaveBeenCalledTimes(2);
});
