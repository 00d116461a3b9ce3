import { render, screen } from '@testing-library/react-native';

import { Ticker } from './Ticker';

it.each([
  [0, '00:00'],
  [900_000, '15:00'],
  [59_999, '00:59'],
  [100 * 60_000, '100:00'],
])('says %i ms as %s', (timeLeft, text) => {
  render(<Ticker timeLeft={timeLeft} />);
  expect(screen.getByRole('timer', { name: text })).toBeTruthy();
});
