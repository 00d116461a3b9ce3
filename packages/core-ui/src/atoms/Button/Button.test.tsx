import { fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { LayoutChangeEvent } from 'react-native';

import { Button } from './Button';
import { useSteadySize } from './useSteadySize';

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

it('keeps the size of its label while it loads', () => {
  const { result, rerender } = renderHook(useSteadySize, { initialProps: false });
  const layOut = (width: number) =>
    result.current.onLayout({ nativeEvent: { layout: { width, height: 48 } } } as LayoutChangeEvent);
  layOut(130);
  rerender(true);
  layOut(34);
  expect(result.current.steadySize).toMatchObject({ width: 130, height: 48 });
  rerender(false);
  expect(result.current.steadySize).toBeUndefined();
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
