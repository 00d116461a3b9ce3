import { fireEvent, render, screen } from '@testing-library/react-native';

import { SelectItem } from './SelectItem';

it('reports its place to the newest handler, also when nothing of it was drawn again', () => {
  const first = jest.fn();
  const second = jest.fn();
  const { rerender } = render(<SelectItem id="Brno" unitId="1" title="Brno" onSelectItem={first} />);
  rerender(<SelectItem id="Brno" unitId="2" title="Brno" onSelectItem={second} />);
  fireEvent.press(screen.getByRole('button'));
  expect(first).not.toHaveBeenCalled();
  expect(second).toHaveBeenCalledWith('Brno', '2');
});

it('can be taken back only where that is allowed', () => {
  const select = jest.fn();
  const { rerender } = render(<SelectItem id="a" title="A" isSelected enableDeselect={false} onSelectItem={select} />);
  fireEvent.press(screen.getByRole('button'));
  expect(select).not.toHaveBeenCalled();
  rerender(<SelectItem id="a" title="A" isSelected enableDeselect onSelectItem={select} />);
  fireEvent.press(screen.getByRole('button'));
  expect(select).toHaveBeenCalledTimes(1);
});
