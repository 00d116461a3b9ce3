import { fireEvent, render, screen } from '@testing-library/react-native';
import 'locales';

import { InfoPanelError } from './InfoPanelError';

test.each([
  [{ error: { message: 'Network request failed' }, type: 'not-found' }, 'Network Error'],
  [{ error: 'Network request failed' }, 'Unexpected error'],
  [{ error: '', type: 'not-found' }, 'We can’t find this page'],
  [{}, 'Unexpected error'],
  [{ error: { message: 'Network request failed: UNSUPPORTED_VERSION' } }, 'App Version 1.0.0 is not supported'],
] as const)('%j shows "%s"', (props, title) => {
  render(<InfoPanelError {...props} />);
  expect(screen.getByText(title)).toBeTruthy();
  expect(screen.queryByText('Try again')).toBeNull();
});

test('a press tries again, once at a time', () => {
  const retry = jest.fn();
  const { rerender } = render(<InfoPanelError onPress={retry} />);
  fireEvent.press(screen.getByRole('button'));
  rerender(<InfoPanelError onPress={retry} isLoading />);
  fireEvent.press(screen.getByRole('button'));
  expect(retry).toHaveBeenCalledTimes(1);
});
