/*
 * Renders a text with a named character and a link, presses the link and looks at the navigation
 * action that comes out.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Markdown } from './Markdown';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outside variables only if
 * their names begin with "mock".
 */
const mockDispatch = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Read only when the hook is called, by which time `mockDispatch` has its value.
  useNavigation: () => ({ isFocused: () => true, dispatch: mockDispatch }),
}));

// "&amp;" ends in a semicolon and becomes "&", whereas "&copy=1" has none and must reach the web
// route unchanged, not as "©=1".
it('reads the characters that the server writes by name, but not in web addresses', () => {
  render(<Markdown>{'Soles &amp; seams: [the conditions](https://example.com/?page=2&copy=1)'}</Markdown>);
  expect(screen.getByText(/Soles & seams/)).toBeTruthy();
  fireEvent.press(screen.getByRole('link'));
  const params = { url: 'https://example.com/?page=2&copy=1' };
  expect(mockDispatch).toHaveBeenCalledWith(expect.objectContaining({ payload: { name: 'Web', params } }));
});
