import { act, renderHook } from '@testing-library/react-native';

import { useSignInAction } from './useSignInAction';

it('lets one way of signing in run at a time', async () => {
  let answer = () => {};
  const ask = jest.fn(() => new Promise<void>((resolve) => (answer = resolve)));
  const google = renderHook(() => useSignInAction(ask));
  const { result: form } = renderHook(() => useSignInAction(ask));
  const press = ({ current: [run] }: typeof form) => act(async () => void run());
  const states = () => [google.result.current.slice(1), form.current.slice(1)];

  await press(google.result);
  await press(form);
  expect(ask).toHaveBeenCalledTimes(1);
  expect(states()).toEqual([
    [true, false],
    [false, true],
  ]);
  await act(async () => answer());
  expect(states()).toEqual([
    [false, false],
    [false, false],
  ]);

  // Google never answers, and the shopper leaves its page and the sign-in.
  await press(google.result);
  google.unmount();
  await press(form);
  expect(form.current.slice(1)).toEqual([true, false]);
});
