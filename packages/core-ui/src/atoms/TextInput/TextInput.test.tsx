import { fireEvent, render, screen } from '@testing-library/react-native';

import { PressableOpacity } from '../PressableOpacity';
import { TextInput } from './TextInput';

it('follows a new default, which replaces what was typed', () => {
  const change = jest.fn();
  const { rerender } = render(<TextInput label="City" defaultValue="" onChangeText={change} />);
  fireEvent.changeText(screen.getByLabelText('City'), 'Br');
  expect(change).toHaveBeenCalledWith('Br');
  expect(screen.getByDisplayValue('Br')).toBeTruthy();
  rerender(<TextInput label="City" defaultValue="Brno" onChangeText={change} />);
  expect(screen.getByDisplayValue('Brno')).toBeTruthy();
});

it('leaves the press to the area around it when nothing can be typed', () => {
  const open = jest.fn();
  render(
    <PressableOpacity onPress={open}>
      <TextInput name="size" label="Size" value="42" editable={false} caretHidden />
    </PressableOpacity>,
  );
  fireEvent.press(screen.getByText('Size', { includeHiddenElements: true }));
  expect(open).toHaveBeenCalledTimes(1);
});

it('shows its error, unless the caller shows it elsewhere', () => {
  const { rerender } = render(<TextInput label="City" error="Required" />);
  expect(screen.getByText('Required')).toBeTruthy();
  rerender(<TextInput label="City" error="Required" hideErrorMessage />);
  expect(screen.queryByText('Required')).toBeNull();
});
