import { fireEvent, render, screen } from '@testing-library/react-native';

import { Button } from './Button';

const press = jest.fn();
beforeEach(() => press.mockClear());

it('runs its action', () => {
  render(<Button onPress={press}>Add to cart</Button>);
  fireEvent.press(screen.getByRole('button', { name: 'Add to cart' }));
  expect(press).toHaveBeenCalledTimes(1);
});

it('keeps its name while it loads, shows a spinner and takes no presses', () => {
  render(
    <Button isLoading onPress={press}>
      Add to cart
    </Button>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Add to cart', busy: true }));
  expect(screen.getByTestId('activity-indicator-ID')).toBeTruthy();
  expect(screen.queryByText('Add to cart')).toBeNull();
  expect(press).not.toHaveBeenCalled();
});

it('takes no presses while disabled', () => {
  render(
    <Button isDisabled onPress={press}>
      Add to cart
    </Button>,
  );
  fireEvent.press(screen.getByRole('button', { disabled: true }));
  expect(press).not.toHaveBeenCalled();
});
