import { act, render, screen } from '@testing-library/react-native';
import 'locales';

import { HeroDateBadge } from './HeroDateBadge';

afterEach(() => jest.useRealTimers());

it('counts a day less once midnight has passed', () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 21, 23, 59) });
  render(<HeroDateBadge date="2026-12-24" />);
  screen.getByText('24/12/2026 • 3 days');
  act(() => jest.advanceTimersByTime(2 * 60_000));
  screen.getByText('24/12/2026 • 2 days');
});
