import { render, screen } from '@testing-library/react-native';
import { useAppLoaderStore } from 'core-stores';

import { StatusBar } from './StatusBar';

jest.mock('expo-status-bar', () => ({ StatusBar: 'SystemBar' }));

it.each([
  [false, { isDark: true }, undefined],
  [false, { isDark: true, forceLoad: true }, 'dark'],
  [true, { isDark: true }, 'light'],
  [true, {}, 'dark'],
  [true, { isDark: false, style: 'light' as const }, 'light'],
])('after loading: %s, with %j, is %s', (isLoaded, props, style) => {
  useAppLoaderStore.setState({ isLoaded });
  render(<StatusBar {...props} />);
  expect(screen.toJSON()).toEqual(style ? expect.objectContaining({ props: { style } }) : null);
});
