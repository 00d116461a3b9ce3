import { render, screen } from '@testing-library/react-native';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { ServiceCaptcha } from './ServiceCaptcha';

jest.mock('react-native-webview', () => 'WebView');

it('covers the page while it loads: a tap there is the way out of one that never does', () => {
  render(<ServiceCaptcha onMessage={jest.fn()} />);
  const cover = screen.UNSAFE_getByType(ActivityIndicator).parent;
  expect(StyleSheet.flatten(cover?.props.style)).toMatchObject({ position: 'absolute', top: 0, bottom: 0 });
});
