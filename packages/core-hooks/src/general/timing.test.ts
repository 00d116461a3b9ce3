import { act, renderHook } from '@testing-library/react-native';

import { useCountdown } from './useCountdown';
import { useDebounceState } from './useDebounceState';
import { useSpinDelay } from './useSpinDelay';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

it.each([
  // A load that takes this long shows the spinner from .. to (milliseconds).
  [300, undefined],
  [600, [500, 700]],
  [2000, [500, 2000]],
])('a load of %i ms shows a spinner during %p', (loadTime, expected) => {
  const { result, rerender } = renderHook(({ isLoading }: { isLoading: boolean }) => useSpinDelay(isLoading), {
    initialProps: { isLoading: true },
  });
  const shown: number[] = [];
  for (let time = 0; time <= 3000; time += 50) {
    if (time === loadTime) rerender({ isLoading: false });
    if (result.current) shown.push(time);
    pass(50);
  }
  expect(shown.length > 0 ? [shown[0], (shown.at(-1) ?? 0) + 50] : undefined).toEqual(expected);
});

it('a load that starts again waits again', () => {
  const { result, rerender } = renderHook(({ isLoading }: { isLoading: boolean }) => useSpinDelay(isLoading), {
    initialProps: { isLoading: true },
  });
  pass(400);
  rerender({ isLoading: false });
  rerender({ isLoading: true });
  pass(400);
  expect(result.current).toBe(false);
  pass(100);
  expect(result.current).toBe(true);
});

it('the debounced text follows once, after the last key', () => {
  const { result } = renderHook(() => useDebounceState(''));
  for (const text of ['s', 'sn', 'sne']) {
    act(() => result.current[1](text));
    pass(200);
    expect(result.current[2]).toBe('');
  }
  pass(300);
  expect(result.current[2]).toBe('sne');
});

it('a countdown ticks, stops at zero and takes a new date at once', () => {
  const now = Date.now();
  const { result } = renderHook(() => useCountdown(now + 90_061_000));
  expect(result.current.clock).toEqual([1, 1, 1, 1]);
  pass(2000);
  expect(result.current.clock).toEqual([1, 1, 0, 59]);
  act(() => result.current.resetCountdown(new Date(Date.now() + 5000)));
  expect(result.current.clock).toEqual([0, 0, 0, 5]);
  pass(100_000_000);
  expect(result.current.clock).toEqual([0, 0, 0, 0]);
});
