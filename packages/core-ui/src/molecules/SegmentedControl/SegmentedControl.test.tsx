/*
 * Checks that a press made while the highlight is still sliding replaces the earlier one, so that
 * the caller hears of the last choice only.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { SegmentedControl } from './SegmentedControl';

const options = ['DPD', 'PPL', 'All'].map((title, index) => ({ id: title, index, title }));

it('tells the last choice when the highlight has arrived', () => {
  jest.useFakeTimers();
  const choose = jest.fn();
  render(<SegmentedControl options={options} initialOption="All" onChange={choose} />);
  fireEvent.press(screen.getByText('DPD'));
  // Too short for the first slide to end, so the second press interrupts it.
  act(() => jest.advanceTimersByTime(100));
  fireEvent.press(screen.getByText('PPL'));
  expect(choose).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1000));
  expect(choose.mock.calls).toEqual([['PPL']]);
});
