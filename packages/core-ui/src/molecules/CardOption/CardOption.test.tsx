/*
 * Checks that a screen reader finds the option as a checked radio named Courier, and that an edit
 * button in the row stays outside that radio.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import 'locales';

import { CardOption } from './CardOption';

const choose = jest.fn();
const edit = jest.fn();

it.each([
  ['alone', undefined],
  ['with an address that can be changed', <CardOption.CardOptionAddress key="address" address={{}} onPress={edit} />],
])('readers of the screen reach the choice %s, and all that is in the row', (_, info) => {
  choose.mockClear();
  render(<CardOption name="Courier" onPress={choose} pickupPointInfo={info} isSelected />);
  const option = screen.getByRole('radio', { name: 'Courier', checked: true });
  fireEvent.press(option);
  expect(choose).toHaveBeenCalledTimes(1);
  expect(within(option).queryByText('Edit')).toBeNull();
  if (info) fireEvent.press(screen.getByRole('button', { name: 'Edit' }));
  // Still one, as a press on the edit button must not count as a choice.
  expect(choose).toHaveBeenCalledTimes(1);
});
