/*
 * Presses the button three times against a mocked clipboard that first throws, then answers false,
 * and at last succeeds.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import * as Clipboard from 'expo-clipboard';

import { CopyButton } from './CopyButton';

it('tells its caller only of codes that were copied', async () => {
  const copied = jest.fn();
  // The two answers are used up in this order, one for each press, so both kinds of failure come
  // before the success.
  const write = jest
    .spyOn(Clipboard, 'setStringAsync')
    .mockRejectedValueOnce(new Error('Denied'))
    .mockResolvedValueOnce(false);
  render(<CopyButton code="WINTER20" onPress={copied} />);
  const press = () => act(async () => fireEvent.press(screen.getByText('WINTER20')));
  await press();
  await press();
  expect(copied).not.toHaveBeenCalled();
  write.mockResolvedValue(true);
  await press();
  expect(write).toHaveBeenLastCalledWith('WINTER20');
  expect(copied).toHaveBeenCalledTimes(1);
});
